/*
 * Answers requests for exit and audio interruption events with a warning and registers no
 * listener, so these events never reach the game from here.
 */
import { engine } from "@/Engine/Running";
import { ABS_Event } from "../../Base/ABS_Event";
import { warnMissing } from "../../Helper/warnMissing";

export class MiniEvent extends ABS_Event {
	override OnExit(): void {
		engine.platform.console.warn("小游戏环境无法监听游戏退出事件");
	}

	override OnAudioInterruptionBegin(): void {
		warnMissing("小游戏环境监听音频中断开始方法");
	}

	override OnAudioInterruptionEnd(): void {
		warnMissing("小游戏环境监听音频中断结束方法");
	}
}
