/*
 * Checks which ad unit id `SDKConfig` publishes for an environment and platform. The id is static
 * and outlives each case, so the rows that expect none must come before the Kelvorant rows.
 */
import { expect, test, vi } from "vitest";
import { EnumEnvironmentType } from "./Define_Launch";
import { LaunchSetting } from "./LaunchSetting";
import { SDKConfig } from "./SDKConfig";

const { Web, NativeAndroid, NativeIOS } = EnumEnvironmentType;

test.each([
	[Web, 1, ""],
	[NativeAndroid, 1, ""],
	[NativeAndroid, 2, "771"],
	[NativeIOS, 2, "772"],
])("environment %i, platform %i: the ad unit id is <%s>", (Environment, PlatformType, adUnit) => {
	// Must precede `new SDKConfig()`, whose field initialisers read these variables.
	vi.stubEnv("VITE_ANDROID_REWARD_AD", "771");
	vi.stubEnv("VITE_IOS_REWARD_AD", "772");
	vi.spyOn(LaunchSetting, "Instance", "get").mockReturnValue({ Environment, PlatformType } as LaunchSetting);
	new SDKConfig();
	expect(SDKConfig.KelvorantRewardVideoAdUnitId).toBe(adUnit);
	vi.unstubAllEnvs();
});
