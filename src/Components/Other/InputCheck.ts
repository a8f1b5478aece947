import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

interface InputCheckHandler {
	triggerCb?: () => void;
	/** Time without a touch after which the handler is called, in seconds. */
	triggerTime: number;
	runTime: number;
}

/**
 * Calls handlers when the player has not touched the screen for some time. Each handler is called only once until the
 * next touch.
 */
export class InputCheck extends Component {
	/** Time since the player last lifted a finger, in seconds. */
	static sPause = 0;
	private static readonly sInputHandlerList: InputCheckHandler[] = [];
	/** Indexes in `sInputHandlerList` of the handlers that have not been called since the last touch. */
	private static sCheckHandlerIndexList: number[] = [];

	/** Adds a handler. `triggerTime` is the necessary time without a touch, in seconds. The handler cannot be removed. */
	static ListenInput(triggerCb?: () => void, triggerTime = 0): void {
		if (!triggerCb) engine.platform.console.warn("监听输入的回调会空");
		InputCheck.sInputHandlerList.push({ triggerCb, triggerTime, runTime: 0 });
		InputCheck.sCheckHandlerIndexList.push(InputCheck.sInputHandlerList.length - 1);
	}

	override onLoad(): void {
		this.node.swallow = false;
		this.node.on("touch-end", this.restart, this);
	}

	override onDestroy(): void {
		this.node.off("touch-end", this.restart, this);
	}

	/** Calls all handlers whose time is over. The newest handler is called first. */
	override update(dt: number): void {
		InputCheck.sPause += dt;
		for (const index of [...InputCheck.sCheckHandlerIndexList].reverse()) {
			const handler = InputCheck.sInputHandlerList[index];
			handler.runTime += dt;
			if (handler.runTime >= handler.triggerTime) this.trigger(index, handler);
		}
	}

	private trigger(index: number, { triggerCb }: InputCheckHandler): void {
		InputCheck.sCheckHandlerIndexList = InputCheck.sCheckHandlerIndexList.filter((one) => one !== index);
		try {
			triggerCb?.();
		} catch (error) {
			logFailure("a callback for a pause without touches", error);
		}
	}

	private restart(): void {
		InputCheck.sPause = 0;
		for (const handler of InputCheck.sInputHandlerList) handler.runTime = 0;
		InputCheck.sCheckHandlerIndexList = InputCheck.sInputHandlerList.map((_, index) => index);
	}
}
