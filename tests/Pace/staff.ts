import { EnumTaskType, TWorker, type TWorkerRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { houseIn } from "../houseIn";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import type { Offer } from "./offersIn";

/** For a free seat: somebody who is there already, or else the first who can be hired. */
export function staffFor(town: Town, building: number, seat: number): Offer[] {
	const fitting = workersFor(building, seat);
	const worker = fitting.find(({ id }) => town.workers.ownWorkers[id]) ?? fitting.at(0);
	if (!worker || !canPay(town, worker)) return [];

	const buy = async () => {
		if (!(await hire(town, worker))) return;
		await town.workers.WorkerWork(building, worker.id);
		await houseIn(town, building).model.AddStaff(building, seat, worker.id);
	};
	return [{ price: goldFor(town, worker), kind: EnumTaskType.eAddStaffToSlot, building, isPart: false, buy }];
}

/** For a taken seat: the best for whom there are diamonds. What the lessons of the one before cost comes back. */
export function successorFor(town: Town, building: number, seat: number): Offer[] {
	const { model, house } = houseIn(town, building);
	const before = house.staffs[seat].staff;
	const better = workersFor(building, seat).filter(({ quality }) => before && quality > before.quality);
	const worker = better.findLast((one) => canPay(town, one));
	if (!before || !worker) return [];

	const buy = async () => {
		if (!(await hire(town, worker))) return;
		await town.workers.WorkerWork(building, worker.id, before.id);
		await model.ReplaceStaff(building, seat, worker.id);
		await town.workers.WorkerReset(before.id);
	};
	return [{ price: goldFor(town, worker), building, isPart: false, buy }];
}

/** For those who work: what they make is worth more. Jade tokens are good for nothing else. */
export function lessons({ workers }: Town): Offer[] {
	return Object.values(workers.ownWorkers).flatMap(({ id, storeId, skills: [skill] }) => {
		if (storeId === 0 || !skill?.CanLevleUp) return [];
		const [item, count] = skill.needGold;
		const buy = () => workers.WorkerSkillLevel(id, 0);
		return [{ price: item === GOLD ? count : 0, building: storeId, isPart: false, buy }];
	});
}

/** By their quality. */
function workersFor(building: number, seat: number): TWorkerRow[] {
	return TWorker.Select(
		({ building_id, building_pos_index, unlock_building_level }) =>
			building_id === building &&
			building_pos_index === seat + 1 &&
			CommonHelper.IsBuildingReachLevel(building, unlock_building_level),
	);
}

/** Gold may still be missing: he can save for it. */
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
