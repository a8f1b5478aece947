/*
 * Restricts the stored SDK to mini-game SDKs; the check in `AddSDK` backs the narrower type that
 * `SDK` returns.
 */
import { engine } from "@/Engine/Running";
import type { ABS_SDK } from "../../Base/ABS_SDK";
import { ABS_SDKExtend } from "../../Base/ABS_SDKExtend";
import { ABS_MiniSDK } from "../ABS/ABS_MiniSDK";

/** Gives access to the SDK of a mini-game platform. */
export class MiniExtend extends ABS_SDKExtend {
	/**
	 * `declare` narrows only the type. A real field here could overwrite the inherited value.
	 */
	declare protected mSDK: ABS_MiniSDK | null;

	override get SDK(): ABS_MiniSDK | null {
		return this.mSDK;
	}

	/**
	 * An SDK of another class is logged as an error and not stored.
	 */
	override AddSDK(sdk: ABS_SDK): void {
		if (sdk instanceof ABS_MiniSDK) super.AddSDK(sdk);
		else engine.platform.console.error("MiniExtend无法添加小游戏以外的SDK类");
	}
}
