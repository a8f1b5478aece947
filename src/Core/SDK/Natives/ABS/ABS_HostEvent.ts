import { engine } from "@/Engine/Running";
import type { LifeHandler } from "../../Base/ABS_Event";
import { NativeEvent } from "../Common/NativeEvent";
import { NativeToTessenEvent } from "../NativeHelper";

/** The host tells when the app is about to close, and closes it when the game has done its part. */
export abstract class ABS_HostEvent extends NativeEvent {
	protected abstract Bridge_RegisterExit(replyName: string): void;

	override OnExit(handler?: LifeHandler): void {
		const { eExitGame } = NativeToTessenEvent;
		const hear = () => {
			engine.platform.console.log("收到游戏退出事件");
			handler?.();
		};
		engine.nativeEvents.once(eExitGame, hear, this);
		this.Bridge_RegisterExit(eExitGame);
	}
}
