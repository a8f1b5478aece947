import type { ABS_SDK } from "./ABS_SDK";

/** Room for what only one platform can do. Each family takes SDKs of its own kind. */
export abstract class ABS_SDKExtend {
	protected mSDK: ABS_SDK | null = null;

	get SDK(): ABS_SDK | null {
		return this.mSDK;
	}

	AddSDK(sdk: ABS_SDK): void {
		this.mSDK = sdk;
	}
}
