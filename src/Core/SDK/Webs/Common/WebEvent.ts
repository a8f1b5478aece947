/*
 * Ignores the handlers for exit and audio interruption with a warning, so callers may register
 * them without an exception. Other events stay with `ABS_Event`.
 */
import { engine } from "@/Engine/Running";
import { ABS_Event } from "../../Base/ABS_Event";

export class WebEvent extends ABS_Event {
	override OnExit(): void {
		engine.platform.console.warn("Web环境无法监听游戏退出事件");
	}

	override OnAudioInterruptionBegin(): void {
		engine.platform.console.warn("Web环境监听音频中断开始方法没有重写");
	}

	override OnAudioInterruptionEnd(): void {
		engine.platform.console.warn("Web环境监听音频中断结束方法没有重写");
	}
}
