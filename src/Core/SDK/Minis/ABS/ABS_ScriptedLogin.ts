/*
 * Reads the device data from the platform's script object, which the subclass supplies through
 * `Api`.
 */
import type { SDKSystemInfo } from "../../Base/records";
import { MiniLogin } from "../Common/MiniLogin";
import type { MiniGameApi } from "./MiniGameApi";

export abstract class ABS_ScriptedLogin extends MiniLogin {
	/** Login code of the latest successful login. */
	protected mCode = "";

	protected abstract get Api(): MiniGameApi;

	override async SystemInfo(): Promise<SDKSystemInfo> {
		// Renames `SDKVersion` to `sdkVersion` and copies only the listed fields, so additional
		// fields of the platform's answer do not reach the caller.
		const { SDKVersion, ...info } = this.Api.getSystemInfoSync();
		const { model, pixelRatio, screenWidth, screenHeight, windowWidth, windowHeight, version, system, platform } = info;
		const sizes = { pixelRatio, screenWidth, screenHeight, windowWidth, windowHeight };
		return { model, ...sizes, version, system, platform, sdkVersion: SDKVersion };
	}
}
