/*
 * Restricts an extension to web SDKs: any other SDK is logged as an error and not added, without
 * throwing.
 */
import { engine } from "@/Engine/Running";
import type { ABS_SDK } from "../../Base/ABS_SDK";
import { ABS_SDKExtend } from "../../Base/ABS_SDKExtend";
import { ABS_WebSDK } from "../ABS/ABS_WebSDK";

export class WebExtend extends ABS_SDKExtend {
	override AddSDK(sdk: ABS_SDK): void {
		if (sdk instanceof ABS_WebSDK) super.AddSDK(sdk);
		else engine.platform.console.error("WebSDK无法添加Web以外的SDK类");
	}
}
