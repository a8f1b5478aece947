import type { EnumEnvironmentType, PlatformType } from "@/mains/Scripts/Define_Launch";

/** How players log in, and prove who they are, on one platform. */
export abstract class ABS_Login {
	private readonly mVerifyAddress = "";

	constructor(
		private readonly mEnvType: EnumEnvironmentType,
		private readonly mPlatformType: PlatformType,
	) {}

	get Environment(): EnumEnvironmentType {
		return this.mEnvType;
	}

	get Platform(): PlatformType {
		return this.mPlatformType;
	}

	get VerifyAddress(): string {
		return this.mVerifyAddress;
	}

	/** True when the player is logged in. */
	abstract Login(): Promise<boolean>;

	/** True when the player may play under the real-name rules. */
	abstract CheckRealName(): Promise<boolean>;
}
