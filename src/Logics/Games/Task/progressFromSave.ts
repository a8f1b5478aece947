import { EnumTaskType, TBuilding, TMonsterArena, type TNoviceTaskRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_BuildStore_Data } from "@/Logics/Managers/NetManager/NetReqResDataStoreStucture";

type Goal = Pick<TNoviceTaskRow, "target_type" | "task_type" | "item_type_args">;
type Lists = readonly (readonly unknown[] | null)[];

/**
 * Returns the progress that the save data shows for a goal, such as the number of unlocked seats. Returns 0 if the save
 * data does not show the progress.
 */
export function progressFromSave({ target_type, task_type, item_type_args }: Goal): number {
	if (task_type === 1) return 0; // type 1 counts only events after the start of the task
	if (target_type === EnumTaskType.eUnlockBuild) return item_type_args.filter(CommonHelper.IsUnlockBuilding).length;
	if (target_type === EnumTaskType.eColosseumExtension) return arenaExtensions();
	return item_type_args.reduce((sum, id) => sum + progressInStore(id, target_type), 0);
}

function progressInStore(id: number, type: EnumTaskType): number {
	const store: StorageData_BuildStore_Data | undefined = NetData.StorageData.buildStore.stores[id];
	if (!store) return 0;

	const { worker_pos_cost, item_post_unlock_cost, customer_pos_cost } = TBuilding.row(id);
	switch (type) {
		case EnumTaskType.eUplevelBuild:
			return store.level > 1 ? store.level : 0;
		case EnumTaskType.eUnlockStaffSlot:
			return paidSlots([store.staffs], [worker_pos_cost]);
		case EnumTaskType.eUnlockCargoSlot:
			return paidSlots(store.cargoCounts, item_post_unlock_cost);
		case EnumTaskType.eUnlockHeroSlot:
			return paidSlots(store.heros, customer_pos_cost);
		case EnumTaskType.eAddStaffToSlot:
			return store.staffs.filter((worker) => worker !== null).length;
		default:
			return 0;
	}
}

/** Returns how many slots or seats the player has paid for. */
function paidSlots(slots: Lists, costs: readonly (readonly number[])[]): number {
	return slots.reduce((sum, list, seat) => sum + (list?.filter((_, index) => costs[seat]?.[index] > 0).length ?? 0), 0);
}

/**
 * Returns how many additional places the player has bought in the arena. Row 5 of `TMonsterArena` contains the price of
 * the sixth place.
 */
function arenaExtensions(): number {
	const { monsterLimitCount } = NetData.StorageData.monster;
	return TMonsterArena.Select(({ id, cost }) => cost.length > 0 && id < monsterLimitCount).length;
}
