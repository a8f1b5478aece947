import { EnumBuild, EnumTaskType as Kind, TBuilding, type TBuildingRow, TMonsterArena } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import { lessons, staffFor, successorFor } from "./staff";

/** Something that gold can buy now. */
export interface Offer {
	price: number;
	/** As what a task counts it. */
	kind?: Kind;
	house: number;
	/** What it costs is experience for the building. */
	isPart: boolean;
	buy: () => Promise<unknown>;
}

const { eWaitUnlock, eUnlock, eEmployed } = EnumStoreStaffSlotState;
const { eDouShouChang: ARENA } = EnumBuild;

export function offersIn(town: Town): Offer[] {
	const reached = TBuilding.Select(({ unlock_level }) => unlock_level <= town.player.Lv.lv);
	const offers = reached.flatMap((row) => {
		if (!CommonHelper.IsUnlockBuilding(row.id)) return construction(town, row);
		const hasStaff = row.output_item.length + row.output_monster_type.length > 0;
		return hasStaff ? [...partsOf(town, row), ...skillOf(town, row)] : [];
	});
	return [...offers, ...lessons(town), ...arena(town)];
}

function construction({ buildings, save }: Town, { id, unlock_cost }: TBuildingRow): Offer[] {
	if (save.build.builds[id]?.timeStamp) return [];
	const buy = () => buildings.StartUnlockBuild(id);
	return [{ price: unlock_cost[1], kind: Kind.eUnlockBuild, house: id, isPart: false, buy }];
}

/** Seats for staff, and what belongs to those where somebody works. */
function partsOf(town: Town, { id: house, output_item }: TBuildingRow): Offer[] {
	const isStore = output_item.length > 0;
	const model = isStore ? town.stores : town.caves;
	const { staffs } = isStore ? town.stores.GetStore(house) : town.caves.GetCave(house);
	return staffs.flatMap(({ state, index, unlockPropCount: price }): Offer[] => {
		if (state === eWaitUnlock) {
			const buy = () => model.UnlockStaff(house, index);
			return [{ price, kind: Kind.eUnlockStaffSlot, house, isPart: true, buy }];
		}
		if (state === eUnlock) return staffFor(town, house, index);
		if (state !== eEmployed) return [];
		return [...successorFor(town, house, index), ...(isStore ? storePlaces : cages)(town, house, index)];
	});
}

function storePlaces({ stores }: Town, house: number, seat: number): Offer[] {
	const store = stores.GetStore(house);
	const offers: Offer[] = [];
	if (!store.IsHeroAllUnlock(seat)) {
		const price = store.heros[seat].at(-1)?.unlockPropCount ?? 0;
		const buy = () => stores.UnlockHero(house, seat);
		offers.push({ price, kind: Kind.eUnlockHeroSlot, house, isPart: true, buy });
	}
	if (!store.IsCargoAllUnlock(seat)) {
		const price = store.cargos[seat].at(-1)?.unlockPropCount ?? 0;
		const buy = () => stores.UnlockCargo(house, seat);
		offers.push({ price, kind: Kind.eUnlockCargoSlot, house, isPart: true, buy });
	}
	return offers;
}

function cages({ caves }: Town, house: number, seat: number): Offer[] {
	const cave = caves.GetCave(house);
	if (cave.IsMonsterAllUnlock(seat)) return [];
	const price = cave.monsters[seat].at(-1)?.unlockPropCount ?? 0;
	return [{ price, house, isPart: true, buy: () => caves.UnlockMonster(house, seat) }];
}

/** The next one. The first allows places to order by themselves. */
function skillOf({ stores, caves, buildSkills }: Town, row: TBuildingRow): Offer[] {
	const { id: house, output_item, building_skill_unlock_level, building_skill_cost } = row;
	const { lvInfo } = output_item.length > 0 ? stores.GetStore(house) : caves.GetCave(house);
	const next = buildSkills.GetSkillInfo(house).findIndex(({ isActive }) => !isActive);
	if (next < 0 || building_skill_unlock_level[next] > lvInfo.lv) return [];

	const buy = () => buildSkills.ActiveSkill(house, next);
	const kind = next === 0 ? { kind: Kind.eSetAutoProduct } : {};
	return [{ price: building_skill_cost[next][1], ...kind, house, isPart: true, buy }];
}

function arena({ guests, save }: Town): Offer[] {
	const [item, price] = TMonsterArena.getConfig(save.monster.monsterLimitCount)?.cost.at(0) ?? [];
	if (!CommonHelper.IsUnlockBuilding(ARENA) || item !== GOLD || price === undefined) return [];
	const buy = () => guests.ExtendMonsterCount(false);
	return [{ price, kind: Kind.eColosseumExtension, house: ARENA, isPart: false, buy }];
}
