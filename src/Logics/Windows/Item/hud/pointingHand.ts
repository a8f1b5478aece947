import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";

/** Which of the HUD's hands may point now: one at a time, and none beneath a window or while the guide has its own. */
export function pointingHand(): "bell" | "task" | null {
	if (Managers.GuideMgr.IsMainGuiding || BFW.UIMgr.IsDark(EnumWindowLayerType.eFirstFixedUI)) return null;
	if (Get(M_Global).mlight_power.Value && Get(C_Global).isInHud) return "bell"; // over a window it is the way home

	const task = Get(M_NoviceTask);
	return task.CanShowFinger() && !task.IsAside() ? "task" : null;
}
