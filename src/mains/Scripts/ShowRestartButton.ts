import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import { LAUNCH_BUTTON } from "./Define_Launch";

/** Shows a restart button in the launch window. Used if the start-up cannot continue. */
export function ShowRestartButton(reason: string): void {
	engine.platform.console.error(`${reason}，等待玩家重新启动`);
	BFW.EventMgr.Emit(LAUNCH_BUTTON, () => engine.platform.restart());
}
