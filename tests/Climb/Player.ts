import {
	EnumBuild,
	isCave,
	isStore,
	EnumTaskType as Kind,
	TBuilding,
	THeroTargetEvent,
	TMonster,
	type TNoviceTaskRow,
	type TPlayerLevelTaskRow,
	TWorker,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { TaskBase } from "@/Logics/Games/Task/TaskBase";
import { findStoreOrCave } from "../findStoreOrCave";
import { buildingSkillOffer, type Offer, slotOffers } from "../Pace/offersIn";
import type { Town } from "../Town";

export type Task = TNoviceTaskRow | TPlayerLevelTaskRow;
/** Purchase without its price, because this player has enough gold for everything. */
type Purchase = Pick<Offer, "kind" | "buy">;

const { eWaitUnlock, eUnlock, eEmployed } = EnumStoreStaffSlotState;
const { eDouShouChang: ARENA, eShenMiShangRen: TRADER, eYiZhan: POST, eShiChang: MARKET } = EnumBuild;
/** Building that must be open before a task can be done, by the type of the task. */
const NEEDED_BUILDINGS: Partial<Record<Kind, EnumBuild>> = {
	[Kind.eKillMonster]: ARENA,
	[Kind.ePutInMonster]: ARENA,
	[Kind.eColosseumExtension]: ARENA,
	[Kind.eDealWithMen]: TRADER,
	[Kind.eDealWithPostStation]: POST,
	[Kind.eSellToMarket]: MARKET,
};
const UNLIMITED_ITEMS = { 1: 1e9, 2: 1e15, 4: 1e6 };

/**
 * Player with unlimited gold who does what a task asks for. Some actions, such as selling goods, are not played. They
 * are only added to the task's count.
 */
export class Player {
	constructor(private readonly town: Town) {}

	/**
	 * Does one step towards the goal of the task. `left` is the amount that is still missing. Returns false if the player
	 * must give up the task for now.
	 */
	async workOn(task: Task, left: number): Promise<boolean> {
		Object.assign(this.town.save.global.itemDict, UNLIMITED_ITEMS);
		const { target_type: kind, item_type_args } = task;
		const neededBuilding = NEEDED_BUILDINGS[kind];
		if (neededBuilding && !CommonHelper.IsUnlockBuilding(neededBuilding)) return false;

		const [id] = item_type_args;
		switch (kind) {
			case Kind.eUnlockBuild:
				return this.startConstruction(id);
			case Kind.eUplevelBuild:
			case Kind.eUnlockHeroSlot:
			case Kind.eUnlockCargoSlot:
			case Kind.eUnlockStaffSlot:
			case Kind.eAddStaffToSlot:
				return this.buyOne(id, kind);
			case Kind.eSetAutoProduct:
				return this.turnOnAutomaticOrders(id);
			case Kind.eEmployStaff:
				return this.hire(Object.keys(this.town.workers.unLockWorkerInfo)[0]);
			case Kind.eColosseumExtension:
				await this.town.gameControl.ExtendMonsterCount(false);
				return true;
			case Kind.eSellProp:
			case Kind.eProductCargo:
			case Kind.eCatchMonster:
			case Kind.eKillMonster:
				return this.produce(task, left);
			default:
				this.town.tasks.UpdateTaskValue(left, kind, id ?? null, 1);
				return true;
		}
	}

	/** Time until all buildings under construction are ready, in milliseconds. */
	get constructionTime(): number {
		const ends = Object.values(this.town.save.build.builds).map(({ unlocks, timeStamp }) =>
			unlocks ? 0 : (timeStamp ?? 0),
		);
		return Math.max(0, Math.max(...ends) - this.town.clock.now());
	}

	/**
	 * Starts the construction of all buildings that the player's level allows, and buys everything in the open stores and
	 * caves.
	 */
	async buyAll(): Promise<void> {
		Object.assign(this.town.save.global.itemDict, UNLIMITED_ITEMS);
		for (const building of TBuilding.rows()) {
			if (!CommonHelper.IsUnlockBuilding(building.id)) await this.startConstruction(building.id);
			else if (isStore(building) || isCave(building)) while (await this.buyOne(building.id));
		}
	}

	/** Starts the construction of a building. Returns false if the player's level is too low. */
	async startConstruction(building: number): Promise<boolean> {
		if (this.town.buildings.IsUnlocking(building)) return true;
		if (TBuilding.row(building).unlock_level > this.town.player.Lv.lv) return false;

		await this.town.buildings.StartUnlockBuild(building);
		return true;
	}

	/**
	 * Buys one thing in a store or a cave. Prefers things that count for tasks of the type `kind`. If the building is
	 * locked, starts its construction instead. Returns false if neither is possible.
	 */
	async buyOne(building: number, kind?: Kind): Promise<boolean> {
		if (!CommonHelper.IsUnlockBuilding(building)) return this.startConstruction(building);

		const offers = this.offersIn(building);
		const offer = offers.find((one) => one.kind === kind) ?? offers[0];
		await offer?.buy();
		return offer !== undefined;
	}

	private offersIn(building: number): Purchase[] {
		const { town } = this;
		const { model, storeOrCave } = findStoreOrCave(town, building);
		const offers = storeOrCave.staffs.flatMap(({ state }, seat): Purchase[] => {
			if (state === eWaitUnlock) return [{ kind: Kind.eUnlockStaffSlot, buy: () => model.UnlockStaff(building, seat) }];
			if (state === eUnlock) return [{ kind: Kind.eAddStaffToSlot, buy: () => this.employ(building, seat) }];
			return state === eEmployed ? slotOffers(town, building, seat) : [];
		});
		return [...offers, ...buildingSkillOffer(town, TBuilding.row(building))];
	}

	private async employ(building: number, seat: number): Promise<void> {
		const [worker] = TWorker.Select((row) => row.building_id === building && row.building_pos_index === seat + 1);
		const { workers } = this.town;
		if (!workers.ownWorkers[worker.id]) await this.hire(worker.id);
		await workers.WorkerWork(building, worker.id);
		await findStoreOrCave(this.town, building).model.AddStaff(building, seat, worker.id);
	}

	private hire(worker: string | number): Promise<boolean> {
		return this.town.workers.BuyWorker(Number(worker), true);
	}

	/**
	 * Turns on automatic orders for the first cargo slot or cage of a building. Calls `buyOne` if this is not possible
	 * yet.
	 */
	private async turnOnAutomaticOrders(building: number): Promise<boolean> {
		const { model } = findStoreOrCave(this.town, building);
		if (!CommonHelper.IsUnlockBuilding(building) || !model.CanSetAuto(building)) {
			return this.buyOne(building, Kind.eSetAutoProduct);
		}

		await model.ChangeAutoSign(building, 0, 0, false);
		return true;
	}

	/**
	 * Adds `left` to the count of a task about goods or monsters. If no employed worker can supply them, buys something
	 * in a building whose workers can supply them. Returns false if nothing can be bought.
	 */
	private async produce({ target_type, item_type, item_type_args }: Task, left: number): Promise<boolean> {
		const isAboutGoods = target_type === Kind.eSellProp || target_type === Kind.eProductCargo;
		const products = isAboutGoods ? goodsWithWorkers() : monstersWithWorkers();
		const wanted = products.filter(({ id }) => TaskBase.CheckItemLimitPass(item_type, item_type_args, id));
		for (const { id, worker } of wanted) {
			const { building_id, building_pos_index } = TWorker.row(worker);
			if (!CommonHelper.IsUnlockBuilding(building_id)) continue;

			const { storeOrCave } = findStoreOrCave(this.town, building_id);
			if (storeOrCave.staffs[building_pos_index - 1]?.state === eEmployed) {
				this.town.tasks.UpdateTaskValue(left, target_type, id, 1);
				return true;
			}
		}
		for (const { worker } of wanted) if (await this.buyOne(TWorker.row(worker).building_id)) return true;
		return false;
	}
}

function goodsWithWorkers(): { id: number; worker: number }[] {
	const wishes = THeroTargetEvent.Select(({ worker_id_arr }) => worker_id_arr.length > 0);
	return wishes.map(({ event_type_args: id, worker_id_arr: [worker] }) => ({ id, worker }));
}

function monstersWithWorkers(): { id: number; worker: number }[] {
	return TMonster.rows().map(({ id, worker_id: worker }) => ({ id, worker }));
}
