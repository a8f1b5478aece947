import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { StaffedBuilding } from "@/Logics/Games/Build/StaffedBuilding";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";

const { eWaitUnlock, eUnlock } = EnumStoreStaffSlotState;

/**
 * Updates the red point of a store or cave. The red point means that a staff seat is for sale or has no worker, or that
 * the player can buy a skill.
 */
export function updateStaffRedPoint({ id, staffs }: StaffedBuilding): void {
	const hasFreeSeat = staffs.some(({ state }) => state === eWaitUnlock || state === eUnlock);
	const seats = Number(hasFreeSeat && CommonHelper.IsUnlockBuilding(id));
	// The building's counter includes the counter of its skills. Otherwise it would be too low after the next purchase.
	const skills = RedPointManager.GetRedPointValue(RedPointManager.ParseKey(EnumRedPointKey.eStoreSkill_Red, { id }));
	RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eBuild_Red, id, seats + skills);
}
