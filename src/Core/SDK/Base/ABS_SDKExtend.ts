import type { ABS_SDK } from "./ABS_SDK";

/** Base class for functions that only some platforms have. */
export abstract class ABS_SDKExtend {
	protected mSDK: ABS_SDK | null = null;

	get SDK(): ABS_SDK | null {
		return this.mSDK;
	}

	AddSDK(sdk: ABS_SDK): void {
		this.mSDK = sdk;
	}
}
