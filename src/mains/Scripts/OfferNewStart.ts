import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import { LAUNCH_BUTTON } from "./Define_Launch";

/** For a start that cannot go on, most likely for want of a connection: the launch window's button begins the program anew. */
export function OfferNewStart(reason: string): void {
	engine.platform.console.error(`${reason}，等待玩家重新启动`);
	BFW.EventMgr.Emit(LAUNCH_BUTTON, () => engine.platform.restart());
}
