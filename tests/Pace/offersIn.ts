import {
	EnumBuild,
	isCave,
	isStore,
	EnumTaskType as Kind,
	TBuilding,
	type TBuildingRow,
	TMonsterArena,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { findStoreOrCave } from "../findStoreOrCave";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import { betterWorkerFor, skillUpgrades, staffFor } from "./staff";

/** Purchase that the game offers now. The player may still have too little gold for it. */
export interface Offer {
	price: number;
	/** Type of the tasks that count this purchase. */
	kind?: Kind;
	building: number;
	/** True if the building gains experience from this purchase. */
	givesExperience: boolean;
	buy: () => Promise<unknown>;
}

const { eWaitUnlock, eUnlock, eEmployed } = EnumStoreStaffSlotState;
const { eDouShouChang: ARENA } = EnumBuild;

export function offersIn(town: Town): Offer[] {
	const reached = TBuilding.Select(({ unlock_level }) => unlock_level <= town.player.Lv.lv);
	const offers = reached.flatMap((row) => {
		if (!CommonHelper.IsUnlockBuilding(row.id)) return construction(town, row);
		return isStore(row) || isCave(row) ? [...seatsIn(town, row.id), ...buildingSkillOffer(town, row)] : [];
	});
	return [...offers, ...skillUpgrades(town), ...arenaExtension(town)];
}

function construction({ buildings, save }: Town, { id, unlock_cost }: TBuildingRow): Offer[] {
	if (save.build.builds[id]?.timeStamp) return [];
	const buy = () => buildings.StartUnlockBuild(id);
	return [{ price: unlock_cost[1], kind: Kind.eUnlockBuild, building: id, givesExperience: false, buy }];
}

/** Returns the offers for all staff seats of a building. */
function seatsIn(town: Town, building: number): Offer[] {
	const { model, storeOrCave } = findStoreOrCave(town, building);
	return storeOrCave.staffs.flatMap(({ state, index, unlockPropCount: price }): Offer[] => {
		if (state === eWaitUnlock) {
			const buy = () => model.UnlockStaff(building, index);
			return [{ price, kind: Kind.eUnlockStaffSlot, building, givesExperience: true, buy }];
		}
		if (state === eUnlock) return staffFor(town, building, index);
		if (state !== eEmployed) return [];
		return [...betterWorkerFor(town, building, index), ...slotOffers(town, building, index)];
	});
}

/**
 * Returns the offers to buy the next customer seat and the next cargo slot of a staff seat. For a cave, returns the
 * offer for the next cage.
 */
export function slotOffers({ stores, caves, buildSkills }: Town, building: number, seat: number): Offer[] {
	if (!buildSkills.GetIsStore(building)) {
		const cave = caves.GetCave(building);
		if (cave.IsMonsterAllUnlock(seat)) return [];
		const price = cave.monsters[seat].at(-1)?.unlockPropCount ?? 0;
		return [{ price, building, givesExperience: true, buy: () => caves.UnlockMonster(building, seat) }];
	}
	const store = stores.GetStore(building);
	const offers: Offer[] = [];
	if (!store.IsHeroAllUnlock(seat)) {
		const price = store.heros[seat].at(-1)?.unlockPropCount ?? 0;
		const buy = () => stores.UnlockHero(building, seat);
		offers.push({ price, kind: Kind.eUnlockHeroSlot, building, givesExperience: true, buy });
	}
	if (!store.IsCargoAllUnlock(seat)) {
		const price = store.cargos[seat].at(-1)?.unlockPropCount ?? 0;
		const buy = () => stores.UnlockCargo(building, seat);
		offers.push({ price, kind: Kind.eUnlockCargoSlot, building, givesExperience: true, buy });
	}
	return offers;
}

/**
 * Returns the offer for the next building skill. The list is empty if the building's level is too low, or if all skills
 * are bought.
 */
export function buildingSkillOffer(town: Town, row: TBuildingRow): Offer[] {
	const { id: building, building_skill_unlock_level, building_skill_cost } = row;
	const next = town.buildSkills.GetSkillInfo(building).findIndex(({ isActive }) => !isActive);
	if (next < 0 || building_skill_unlock_level[next] > findStoreOrCave(town, building).storeOrCave.lvInfo.lv) return [];

	const buy = () => town.buildSkills.ActiveSkill(building, next);
	const kind = next === 0 ? { kind: Kind.eSetAutoProduct } : {}; // The first building skill allows automatic orders.
	return [{ price: building_skill_cost[next][1], ...kind, building, givesExperience: true, buy }];
}

function arenaExtension({ gameControl, save }: Town): Offer[] {
	const [item, price] = TMonsterArena.getConfig(save.monster.monsterLimitCount)?.cost.at(0) ?? [];
	if (!CommonHelper.IsUnlockBuilding(ARENA) || item !== GOLD || price === undefined) return [];
	const buy = () => gameControl.ExtendMonsterCount(false);
	return [{ price, kind: Kind.eColosseumExtension, building: ARENA, givesExperience: false, buy }];
}
