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

/** Default time without a touch until a hand points at the novice task, in seconds. */
const DEFAULT_PAUSE_S = 3;

/** Returns which pointing hand the HUD must show now. Returns null if both hands must be hidden. */
export function pointingHand(): "bell" | "task" | null {
	if (Managers.GuideMgr.IsMainGuiding || BFW.UIMgr.IsDark(EnumWindowLayerType.eFirstFixedUI)) return null;
	// While a window covers the town, the bell does not call heroes.
	if (Get(M_Global).mlight_power.Value && Get(C_Global).isInHud) return "bell";

	const task = Get(M_NoviceTask);
	return InputCheck.sPause >= pauseBeforeHelp() && task.CanShowFinger() && !task.IsInOtherTaskWindow() ? "task" : null;
}

/** Returns how long the screen must stay untouched until the hand points at the novice task, in seconds. */
export function pauseBeforeHelp(): number {
	return CommonHelper.GetTableConfig(EnumConfig.guide_wait_time) || DEFAULT_PAUSE_S;
}
