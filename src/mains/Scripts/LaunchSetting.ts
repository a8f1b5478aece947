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

/** Where the game runs, for which platform, and in which version: from the global record `LaunchConfig`, else as the start scene says. */
export class LaunchSetting extends Component {
	private static sInstance: LaunchSetting;

	@stored mEnvironment = EnumEnvironmentType.Web;
	// The platform of each environment, for builds that name none.
	@stored mWebPlatformType = EnumWebPlatformType.Default;
	@stored mMiniPlatformType = EnumMiniPlatformType.Default;
	@stored mAndroidPlatformType = EnumNativeAndroidPlatformType.Default;
	@stored mIOSPlatformType = EnumNativeIOSPlatformType.Default;
	@stored mAppVersion = "-.-.-";
	@stored mDevelopVersion = "";
	@stored mBuildTime = "-.-.-";
	/** 0: the environment's own, from above. */
	private mPlatformType = 0;
	private mIsOnline = false;

	static get Instance(): LaunchSetting {
		return LaunchSetting.sInstance;
	}

	override onLoad(): void {
		LaunchSetting.sInstance = this;
		this.mAppVersion = filled("AppVersion", this.mAppVersion);
		this.mDevelopVersion = filled("DevelopVersion", this.mDevelopVersion);
		this.mBuildTime = filled("BuildTime", this.mBuildTime);
		this.mEnvironment = Number.parseInt(filled("Environment", this.mEnvironment), 10);
		// The platform belongs to the environment that has just been read.
		this.mPlatformType = Number.parseInt(filled("Platform", this.PlatformType), 10);
		this.mIsOnline = configured("IsOnline") !== "false";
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

	/** Online builds hide their build time; on a publisher's platform they also show ads and send reports. */
	get IsOnline(): boolean {
		return this.mIsOnline;
	}

	get VisibleVersion(): string {
		return `App: ${this.mAppVersion}`;
	}

	get BuildTime(): string {
		return this.mBuildTime;
	}

	/** As the record has it. */
	get CurrentAppVersion(): string {
		return configured("AppVersion");
	}

	/** As the record has it. */
	get CurrentVersion(): string {
		return `${configured("AppVersion")}.${configured("DevelopVersion")}`;
	}

	/** The start-up waits for it before it reports its beginning. */
	get RequestCom(): Promise<void> {
		return Promise.resolve();
	}
}

/** The page or the app sets the record before the game loads. A value that the build has not filled is "$Key$". */
function configured(key: ConfigKey): string {
	const config = engine.platform.scriptObject("LaunchConfig") as Partial<Record<ConfigKey, string>> | undefined;
	return config?.[key] ?? `$${key}$`;
}

function filled(key: ConfigKey, standIn: string | number): string {
	return configured(key).replace(`$${key}$`, () => String(standIn));
}
