import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import type { StoreStaffSlot } from "@/Logics/Games/Build/StoreStaffSlot";

const { eLevelLock, eWaitUnlock, eUnlock } = EnumStoreStaffSlotState;

/** Returns the hint on a staff seat. Returns an empty text if the seat has a worker. */
export function staffSeatTip({ name }: StaffedBuilding, { state, unlockLevel }: StoreStaffSlot): string {
	if (state === eLevelLock) return `当${name}达到${unlockLevel}可解锁！`;
	if (state === eWaitUnlock) return "增加职员可以同时制作不同的物品哦~";
	return state === eUnlock ? "点击分配更多职员！" : "";
}
