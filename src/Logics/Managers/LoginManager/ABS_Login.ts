import type { EnumEnvironmentType, PlatformType } from "@/mains/Scripts/Define_Launch";

/** Login and real-name check of one platform. */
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

	/** Logs the player in. Returns false if the login fails. */
	abstract Login(): Promise<boolean>;

	/** Returns whether the player is allowed to play under the real-name rules. */
	abstract CheckRealName(): Promise<boolean>;
}
