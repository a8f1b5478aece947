import { EnumTaskType, TWorker, type TWorkerRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { findStoreOrCave } from "../findStoreOrCave";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import type { Offer } from "./offersIn";

/**
 * Returns the offer to employ a worker in a free staff seat. Prefers a worker who is already hired. The list is empty
 * if no worker can take the seat now.
 */
export function staffFor(town: Town, building: number, seat: number): Offer[] {
	const fitting = workersFor(building, seat);
	const worker = fitting.find(({ id }) => town.workers.ownWorkers[id]) ?? fitting.at(0);
	if (!worker || !canPay(town, worker)) return [];

	const buy = async () => {
		if (!(await hire(town, worker))) return;
		await town.workers.WorkerWork(building, worker.id);
		await findStoreOrCave(town, building).model.AddStaff(building, seat, worker.id);
	};
	return [{ price: goldFor(town, worker), kind: EnumTaskType.eAddStaffToSlot, building, givesExperience: false, buy }];
}

/**
 * Returns the offer to replace the worker in a staff seat with a better worker. The purchase also resets the old
 * worker, which refunds the cost of the old worker's skills.
 */
export function betterWorkerFor(town: Town, building: number, seat: number): Offer[] {
	const { model, storeOrCave } = findStoreOrCave(town, building);
	const before = storeOrCave.staffs[seat].staff;
	const better = workersFor(building, seat).filter(({ quality }) => before && quality > before.quality);
	const worker = better.findLast((one) => canPay(town, one));
	if (!before || !worker) return [];

	const buy = async () => {
		if (!(await hire(town, worker))) return;
		await town.workers.WorkerWork(building, worker.id, before.id);
		await model.ReplaceStaff(building, seat, worker.id);
		await town.workers.WorkerReset(before.id);
	};
	return [{ price: goldFor(town, worker), building, givesExperience: false, buy }];
}

/**
 * Returns the offers to raise the first skill of each employed worker, if the player can pay for it. A price in jade
 * tokens counts as 0 gold.
 */
export function skillUpgrades({ workers }: Town): Offer[] {
	return Object.values(workers.ownWorkers).flatMap(({ id, storeId, skills: [skill] }) => {
		if (storeId === 0 || !skill?.CanLevleUp) return [];
		const [item, count] = skill.needGold;
		const buy = () => workers.WorkerSkillLevel(id, 0);
		return [{ price: item === GOLD ? count : 0, building: storeId, givesExperience: false, buy }];
	});
}

/**
 * Returns the workers for the staff seat that the building's level unlocks, lowest quality first. The player may not
 * have hired them yet.
 */
function workersFor(building: number, seat: number): TWorkerRow[] {
	return TWorker.Select(
		({ building_id, building_pos_index, unlock_building_level }) =>
			building_id === building &&
			building_pos_index === seat + 1 &&
			CommonHelper.IsBuildingReachLevel(building, unlock_building_level),
	);
}

/** Returns whether the player already has the worker, or can hire the worker now or after saving gold. */
function canPay({ workers, save }: Town, { id, unlock_item_cost }: TWorkerRow): boolean {
	const [item, count] = unlock_item_cost.at(0) ?? [GOLD, 0];
	return item === GOLD || id in workers.ownWorkers || (save.global.itemDict[item] ?? 0) >= count;
}

function goldFor({ workers }: Town, { id, unlock_item_cost }: TWorkerRow): number {
	const [item, count] = unlock_item_cost.at(0) ?? [GOLD, 0];
	return item === GOLD && !(id in workers.ownWorkers) ? count : 0;
}

async function hire({ workers }: Town, { id }: TWorkerRow): Promise<boolean> {
	return id in workers.ownWorkers || workers.BuyWorker(id, false);
}
