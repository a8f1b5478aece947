/*
 * Default event part that needs no host app. Each method only logs a warning and registers
 * nothing.
 */
import { ABS_Event, type LifeHandler } from "../../Base/ABS_Event";
import { warnMissing } from "../../Helper/warnMissing";

export class NativeEvent extends ABS_Event {
	constructor(protected readonly mPackageName: string) {
		super();
	}

	/**
	 * The handler is neither stored nor called.
	 */
	override OnExit(_handler?: LifeHandler): void {
		warnMissing("原生环境监听游戏退出方法");
	}

	override OnAudioInterruptionBegin(): void {
		warnMissing("原生环境监听音频中断开始方法");
	}

	override OnAudioInterruptionEnd(): void {
		warnMissing("原生环境监听音频中断结束方法");
	}
}
