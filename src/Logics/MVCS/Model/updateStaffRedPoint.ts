import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";

const { eWaitUnlock, eUnlock } = EnumStoreStaffSlotState;

/** Updates the red point of a store or cave. The red point means that a staff seat is for sale or has no worker. */
export function updateStaffRedPoint({ id, staffs }: StaffedBuilding): void {
	const hasFreeSeat = staffs.some(({ state }) => state === eWaitUnlock || state === eUnlock);
	RedPointManager.UpdateRedPointValueWithId(
		EnumRedPointKey.eBuild_Red,
		id,
		hasFreeSeat && CommonHelper.IsUnlockBuilding(id),
	);
}
