import type { LifeHandler } from "../../Base/ABS_Event";
import type { GameEnterOptions } from "../../Base/records";
import { MiniEvent } from "../Common/MiniEvent";
import type { MiniGameApi } from "./MiniGameApi";

interface EnterApi<Answer> extends MiniGameApi {
	getLaunchOptionsSync(): Answer;
	onShow(listener: (answer: Answer) => void): void;
}

/**
 * Application events of a mini-game. Show and hide handlers cannot be removed again. Show handlers do not wait for the
 * handlers of `OnBeforeShow`.
 */
export abstract class ABS_ScriptedEvent<Answer> extends MiniEvent {
	/** Options of the latest show event. Before the first show event, the launch options or null. */
	private mShowInfo: GameEnterOptions | null = null;

	protected abstract get Api(): EnterApi<Answer>;
	protected abstract launchOptionsOf(answer: Answer): GameEnterOptions;
	protected abstract showOptionsOf(answer: Answer): GameEnterOptions;

	override LaunchOptions(): GameEnterOptions {
		return this.launchOptionsOf(this.Api.getLaunchOptionsSync());
	}

	override ShowOptions(): GameEnterOptions {
		this.mShowInfo ??= this.LaunchOptions();
		return this.mShowInfo;
	}

	override OnShow(handler?: LifeHandler): void {
		this.Api.onShow((answer) => {
			this.mShowInfo = this.showOptionsOf(answer);
			handler?.(this.mShowInfo);
		});
	}

	override OnHide(handler: LifeHandler): void {
		this.Api.onHide(handler);
	}

	override OnAudioInterruptionBegin(): void {}

	override OnAudioInterruptionEnd(): void {}
}
