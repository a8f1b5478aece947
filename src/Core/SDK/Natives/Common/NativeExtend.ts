import { engine } from "@/Engine/Running";
import type { ABS_SDK } from "../../Base/ABS_SDK";
import { ABS_SDKExtend } from "../../Base/ABS_SDKExtend";
import { ABS_NativeSDK } from "../ABS/ABS_NativeSDK";

/** Functions that only native apps have. */
export class NativeExtend extends ABS_SDKExtend {
	declare protected mSDK: ABS_NativeSDK | null;

	override get SDK(): ABS_NativeSDK | null {
		return this.mSDK;
	}

	override AddSDK(sdk: ABS_SDK): void {
		if (sdk instanceof ABS_NativeSDK) super.AddSDK(sdk);
		else engine.platform.console.error("NativeExtend无法添加原生以外的SDK类");
	}

	RequestIDFA(): void {
		this.SDK?.Mobile?.RequestIDFA();
	}

	GetDeviceID(): string {
		return this.SDK?.Mobile?.GetDeviceID() ?? "";
	}

	/** Returns whether personalised ads are allowed. Returns undefined if there is no SDK. */
	GetPersonalAdsSwitch(): boolean | undefined {
		return this.SDK?.GetPersonalAdsSwitch();
	}

	SetPersonalAdsSwitch(isOn: boolean): boolean | undefined {
		return this.SDK?.SetPersonalAdsSwitch(isOn);
	}
}
