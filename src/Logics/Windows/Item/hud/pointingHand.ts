import { InputCheck } from "@/Components/Other/InputCheck";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";

/**
 * Time without a touch before the hand at the novice task appears, in seconds. Used if the config table contains no
 * such time.
 */
const DEFAULT_PAUSE_S = 3;

/**
 * Returns which pointing hand the HUD must show now: the hand at the bell, or the hand at the novice task. Returns null
 * if both must be hidden.
 */
export function pointingHand(): "bell" | "task" | null {
	if (Managers.GuideMgr.IsMainGuiding || BFW.UIMgr.IsDark(EnumWindowLayerType.eFirstFixedUI)) return null;
	// The bell calls heroes only in the town. When a window covers the town, the bell leads back to the town.
	if (Get(M_Global).mlight_power.Value && Get(C_Global).isInHud) return "bell";

	const task = Get(M_NoviceTask);
	return InputCheck.sPause >= pauseBeforeHelp() && task.CanShowFinger() && !task.IsInOtherTaskWindow() ? "task" : null;
}

/** Returns how long the player must not touch the screen before the hand at the novice task appears, in seconds. */
export function pauseBeforeHelp(): number {
	return CommonHelper.GetTableConfig(EnumConfig.guide_wait_time) || DEFAULT_PAUSE_S;
}
