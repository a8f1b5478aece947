import { MiniMobile } from "../Common/MiniMobile";
import type { MiniGameApi } from "./MiniGameApi";

/** Device functions of a mini-game platform, called through the platform's script object. */
export abstract class ABS_ScriptedMobile extends MiniMobile {
	protected abstract get Api(): MiniGameApi;

	override ExitGame(): void {
		this.Api.exitMiniProgram();
	}

	override VibrateShort(): void {
		this.Api.vibrateShort();
	}

	override VibrateLong(): void {
		this.Api.vibrateLong();
	}

	override GetDeviceModel(): string {
		return this.Api.getSystemInfoSync().model;
	}
}
