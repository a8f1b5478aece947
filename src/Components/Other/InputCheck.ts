import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";

interface InputCheckHandler {
	triggerCb?: () => void;
	/** Seconds without a touch. */
	triggerTime: number;
	runTime: number;
}

/** Notices when the player rests: each handler is called once in every pause that is long enough for it. */
export class InputCheck extends Component {
	/** Seconds since the last touch. */
	static sPause = 0;
	private static readonly sInputHandlerList: InputCheckHandler[] = [];
	/** Places in the list above of those that have not been called in this pause. */
	private static sCheckHandlerIndexList: number[] = [];

	/** For the whole run. */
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

	/** The one that was armed last comes first. */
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
