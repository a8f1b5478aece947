import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import {
	DEFAULT_PLATFORM,
	EnumEnvironmentType,
	EnumMiniPlatformType,
	EnumNativeAndroidPlatformType,
	EnumNativeIOSPlatformType,
	EnumWebPlatformType,
	type PlatformType,
} from "./Define_Launch";

type ConfigKey = "Environment" | "Platform" | "IsOnline" | "AppVersion" | "DevelopVersion" | "BuildTime";

const PLATFORMS = {
	[EnumEnvironmentType.Web]: EnumWebPlatformType,
	[EnumEnvironmentType.Mini]: EnumMiniPlatformType,
	[EnumEnvironmentType.NativeAndroid]: EnumNativeAndroidPlatformType,
	[EnumEnvironmentType.NativeIOS]: EnumNativeIOSPlatformType,
};

/** Environment, platform and version of this run. The global record `LaunchConfig` overrides the stored fields. */
export class LaunchSetting extends Component {
	private static sInstance: LaunchSetting;

	@stored mEnvironment = EnumEnvironmentType.Web;
	// Platforms for the four environments. Used if `LaunchConfig` names no platform.
	@stored mWebPlatformType = EnumWebPlatformType.Default;
	@stored mMiniPlatformType = EnumMiniPlatformType.Default;
	@stored mAndroidPlatformType = EnumNativeAndroidPlatformType.Default;
	@stored mIOSPlatformType = EnumNativeIOSPlatformType.Default;
	@stored mAppVersion = "-.-.-";
	@stored mDevelopVersion = "";
	@stored mBuildTime = "-.-.-";
	/** Platform number of this run. If 0, the stored platform of the environment is used. */
	private mPlatformType = 0;
	private mIsOnline = false;

	static get Instance(): LaunchSetting {
		return LaunchSetting.sInstance;
	}

	override onLoad(): void {
		LaunchSetting.sInstance = this;
		this.mAppVersion = configValueOr("AppVersion", this.mAppVersion);
		this.mDevelopVersion = configValueOr("DevelopVersion", this.mDevelopVersion);
		this.mBuildTime = configValueOr("BuildTime", this.mBuildTime);
		this.mEnvironment = Number.parseInt(configValueOr("Environment", this.mEnvironment), 10);
		// Must come after the environment, because `PlatformType` depends on the environment.
		this.mPlatformType = Number.parseInt(configValueOr("Platform", this.PlatformType), 10);
		this.mIsOnline = configValue("IsOnline") !== "false";
	}

	get Environment(): EnumEnvironmentType {
		return this.mEnvironment;
	}

	get EnvironmentKey(): string {
		return EnumEnvironmentType[this.Environment];
	}

	get PlatformType(): PlatformType {
		if (this.mPlatformType > 0) return this.mPlatformType;

		return {
			[EnumEnvironmentType.Web]: this.mWebPlatformType,
			[EnumEnvironmentType.Mini]: this.mMiniPlatformType,
			[EnumEnvironmentType.NativeAndroid]: this.mAndroidPlatformType,
			[EnumEnvironmentType.NativeIOS]: this.mIOSPlatformType,
		}[this.Environment];
	}

	get PlatformTypeKey(): string {
		return (PLATFORMS[this.Environment] as Record<number, string> | undefined)?.[this.PlatformType] ?? "";
	}

	get IsDefaultPlatform(): boolean {
		return this.PlatformTypeKey === DEFAULT_PLATFORM;
	}

	/** False in test builds. True if `LaunchConfig` does not set the value. */
	get IsOnline(): boolean {
		return this.mIsOnline;
	}

	get VisibleVersion(): string {
		return `App: ${this.mAppVersion}`;
	}

	get BuildTime(): string {
		return this.mBuildTime;
	}

	/** App version in `LaunchConfig`, or "$AppVersion$" if the build has not set the version. */
	get CurrentAppVersion(): string {
		return configValue("AppVersion");
	}

	/** App version and development version in `LaunchConfig`, joined by a dot. */
	get CurrentVersion(): string {
		return `${configValue("AppVersion")}.${configValue("DevelopVersion")}`;
	}

	/** Promise for which the start-up waits before its first report. Always resolved. */
	get RequestCom(): Promise<void> {
		return Promise.resolve();
	}
}

/** Returns a value of the global record `LaunchConfig`. Returns a text such as "$Platform$" if the value is not set. */
function configValue(key: ConfigKey): string {
	const config = engine.platform.scriptObject("LaunchConfig") as Partial<Record<ConfigKey, string>> | undefined;
	return config?.[key] ?? `$${key}$`;
}

function configValueOr(key: ConfigKey, fallback: string | number): string {
	return configValue(key).replace(`$${key}$`, () => String(fallback));
}
