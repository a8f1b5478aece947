import { engine } from "@/Engine/Running";
import type { LifeHandler } from "../../Base/ABS_Event";
import { NativeEvent } from "../Common/NativeEvent";
import { NativeToTessenEvent } from "../NativeHelper";

/** Application events in a native app. The host app sends an event before it closes the game. */
export abstract class ABS_HostEvent extends NativeEvent {
	protected abstract Bridge_RegisterExit(replyName: string): void;

	override OnExit(handler?: LifeHandler): void {
		const { eExitGame } = NativeToTessenEvent;
		const onExit = () => {
			engine.platform.console.log("收到游戏退出事件");
			handler?.();
		};
		engine.nativeEvents.once(eExitGame, onExit, this);
		this.Bridge_RegisterExit(eExitGame);
	}
}
