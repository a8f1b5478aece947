import { engine } from "@/Engine/Running";
import type { LifeHandler, OffArguments } from "./Base/ABS_Event";
import type { ABS_SDK } from "./Base/ABS_SDK";
import type { ABS_SDKExtend } from "./Base/ABS_SDKExtend";
import type { ISDKPermissions, ISDKPrivacyPolicy, ISDKReport } from "./Base/parts";
import type {
	GameEnterOptions,
	SDKLoginInfo,
	SDKRealNameInfo,
	SDKSystemInfo,
	SDKUserInfo,
	ShareParam,
} from "./Base/records";
import type { SDKSettings } from "./Base/SDKSettings";
import type { VideoAdParam } from "./Base/VideoAd";
import { SDKHelper } from "./Helper/SDKHelper";
import { ReturnDefaultOnThrow } from "./ReturnDefaultOnThrow";

/** SDK, or a function that loads the SDK. The function is called only if its platform is chosen. */
type SDKOrLoad = ABS_SDK | (() => Promise<ABS_SDK>);

/**
 * Gives the game access to the platform's services, such as login, ads and sharing.
 * If a service is missing or fails, most functions log the problem and return a default value.
 */
export class SDK {
	private static readonly sSDK = new SDK();

	/** Registered SDKs by environment and platform number. Each environment has its own platform numbers. */
	private readonly mSdkDic = new Map<number, Map<number, SDKOrLoad>>();
	private mSdk: ABS_SDK | null = null;

	/** Registers the SDK of a platform. Replaces an SDK that was registered earlier for this platform. */
	static RegisterSDK(environment: number, platformType: number, sdk: SDKOrLoad): void {
		const { mSdkDic } = SDK.sSDK;
		const platforms = mSdkDic.get(environment) ?? new Map<number, SDKOrLoad>();
		mSdkDic.set(environment, platforms.set(platformType, sdk));
	}

	/** Chooses and starts the SDK of this platform. Rejects if the SDK is not registered. Works only once. */
	static async Init(environment: number, platformType: number, config: SDKSettings): Promise<void> {
		const facade = SDK.sSDK;
		const found = facade.mSdkDic.get(environment)?.get(platformType);
		if (!found) {
			engine.platform.console.error(`不存在环境<${environment}>的平台<${platformType}>`);
			return Promise.reject();
		}
		facade.mSdkDic.clear();
		const sdk = typeof found === "function" ? await found() : found;
		facade.mSdk = sdk;
		sdk.InitConfig(config);
		await sdk.Init();
	}

	static get DeviceId(): string {
		return requirePart(SDK.chosen.Login, "登入").DeviceId ?? "";
	}

	/** Creates the video ads, so that they can be shown later. */
	@ReturnDefaultOnThrow<void>(undefined)
	static LoadAd(): void {
		SDK.chosen.LoadAd();
	}

	@ReturnDefaultOnThrow(Promise.resolve(SDKHelper.DefaultRealName()))
	static CheckRealName(): Promise<SDKRealNameInfo> {
		return requirePart(SDK.chosen.RealNameRealNameVerified, "实名认证").CheckRealName();
	}

	@ReturnDefaultOnThrow(Promise.resolve(SDKHelper.DefaultLoginInfo()))
	static Login(): Promise<SDKLoginInfo> {
		return requirePart(SDK.chosen.Login, "登入").Login();
	}

	@ReturnDefaultOnThrow<GameEnterOptions | null>(null)
	static GetLaunchOptions(): GameEnterOptions | null {
		return requirePart(SDK.chosen.Event, "事件").LaunchOptions();
	}

	@ReturnDefaultOnThrow<GameEnterOptions | null>(null)
	static GetEnterOptions(): GameEnterOptions | null {
		return requirePart(SDK.chosen.Event, "事件").ShowOptions();
	}

	@ReturnDefaultOnThrow(Promise.resolve(SDKHelper.DefaultUserInfo()))
	static GetUserInfo(button?: object, skipsAuthorisation?: boolean): Promise<SDKUserInfo> {
		return requirePart(SDK.chosen.Login, "登入").UserInfo(button, skipsAuthorisation);
	}

	@ReturnDefaultOnThrow<Promise<SDKSystemInfo | null> | null>(null)
	static GetSystemInfo(): Promise<SDKSystemInfo | null> | null {
		return requirePart(SDK.chosen.Login, "登入").SystemInfo();
	}

	/**
	 * Adds a handler that runs before the show handlers. The show handlers wait for the handler's promise, except on the
	 * platforms WX and Pemrick.
	 */
	static RegisterBeforeShowEvent(handler: LifeHandler, target?: unknown): void {
		engine.platform.console.warn("注册进入前台之前事件");
		requirePart(SDK.chosen.Event, "事件").OnBeforeShow(handler, target);
	}

	static UnRegisterBeforeShowEvent(...which: OffArguments): void {
		engine.platform.console.warn("注销进入前台之前事件");
		requirePart(SDK.chosen.Event, "事件").OffBeforeShow(...which);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static RegisterShowEvent(handler: LifeHandler, target?: unknown): void {
		engine.platform.console.warn("注册进入前台事件");
		requirePart(SDK.chosen.Event, "事件").OnShow(handler, target);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static UnRegisterShowEvent(...which: OffArguments): void {
		engine.platform.console.warn("注销进入前台事件");
		requirePart(SDK.chosen.Event, "事件").OffShow(...which);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static RegisterHideEvent(handler: LifeHandler, target?: unknown): void {
		engine.platform.console.warn("注册进入后台事件");
		requirePart(SDK.chosen.Event, "事件").OnHide(handler, target);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static UnRegisterHideEvent(...which: OffArguments): void {
		engine.platform.console.warn("注销进入后台事件");
		requirePart(SDK.chosen.Event, "事件").OffHide(...which);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static RegisterAudioInterruptionBeginEvent(handler: LifeHandler): void {
		engine.platform.console.warn("注册中断音频开始事件");
		requirePart(SDK.chosen.Event, "事件").OnAudioInterruptionBegin(handler);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static RegisterAudioInterruptionEndEvent(handler: LifeHandler): void {
		engine.platform.console.warn("注册中断音频结束事件");
		requirePart(SDK.chosen.Event, "事件").OnAudioInterruptionEnd(handler);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static RegisterExitEvent(handler: LifeHandler): void {
		engine.platform.console.warn("注册退出事件");
		requirePart(SDK.chosen.Event, "事件").OnExit(handler);
	}

	/**
	 * Shows a rewarded video, and reports its events to the callbacks of `param`. If there is no ad, calls none of them.
	 */
	@ReturnDefaultOnThrow<void>(undefined)
	static ShowRewardVideoAd(param: VideoAdParam): void {
		requirePart(SDK.chosen.RewardVideoAD, "激励视频广告").ShowAd(param);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static ShowBannerAd(): void {
		SDK.chosen.BannerAD?.ShowAd();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static HideBannerAd(): void {
		SDK.chosen.BannerAD?.HideAd();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static Share(param: ShareParam): void {
		SDK.RunSDKMethod(SDK.chosen.Share, "分享", (share) => share.Share(param));
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static Submit(type: number | string, score: number): void {
		requirePart(SDK.chosen.Rank, "排行榜").Submit(type, score);
	}

	static async GetRankData(type: number | string, shareTicket?: string): Promise<unknown> {
		return requirePart(SDK.chosen.Rank, "排行榜").RankData(type, shareTicket);
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static VibrateLong(): void {
		SDK.mobile.VibrateLong();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static VibrateShort(): void {
		SDK.mobile.VibrateShort();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static CopyTextToClipboard(text: string): void {
		SDK.mobile.CopyTextToClipboard(text);
	}

	@ReturnDefaultOnThrow("无")
	static GetDeviceModel(): string {
		return SDK.mobile.GetDeviceModel();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static Exit(): void {
		SDK.mobile.ExitGame();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static Restart(): void {
		SDK.mobile.RestartGame();
	}

	@ReturnDefaultOnThrow<void>(undefined)
	static Report(run: (report: ISDKReport) => void): void {
		SDK.RunSDKMethod(SDK.chosen.Report, "数据上报", run);
	}

	@ReturnDefaultOnThrow<unknown>(undefined)
	static PrivacyPolicy(run: (policy: ISDKPrivacyPolicy) => unknown): unknown {
		return SDK.RunSDKMethod(SDK.chosen.PrivacyPolicy, "隐私政策", run);
	}

	@ReturnDefaultOnThrow<unknown>(undefined)
	static Permissions(run: (permissions: ISDKPermissions) => unknown): unknown {
		return SDK.RunSDKMethod(SDK.chosen.Permissions, "跳转权限设置", run);
	}

	@ReturnDefaultOnThrow<unknown>(undefined)
	static RunExtendMethod(run: (extend: ABS_SDKExtend) => unknown): unknown {
		return SDK.RunSDKMethod(SDK.chosen.Extend, "扩展方法", run);
	}

	/**
	 * Calls `run` with a part that only some platforms have. Returns undefined if the part is missing or `run` throws.
	 */
	static RunSDKMethod<Part, Result>(part: Part | null, name: string, run?: (part: Part) => Result): Result | undefined {
		const { console } = engine.platform;
		if (!part) {
			console.warn(`当前平台不存在${name}方法`);
			return undefined;
		}
		try {
			return run?.(part);
		} catch (error) {
			console.error(`运行SDK${name}方法错误:${error}`);
			return undefined;
		}
	}

	private static get chosen(): ABS_SDK {
		return requirePart(SDK.sSDK.mSdk, "SDK");
	}

	private static get mobile() {
		return requirePart(SDK.chosen.Mobile, "设备");
	}
}

function requirePart<Part>(part: Part | null, name: string): Part {
	if (!part) throw new Error(`当前平台不存在${name}`);
	return part;
}
