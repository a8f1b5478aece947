import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_Config } from "@/Core/BaseFrameWork/Config/BFW_Config";
import type { IGameProgress } from "@/Core/BaseFrameWork/GameProgressMatch/IGameProgress";
import { EnumWindowLayerType, EnumWindowRelationType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { engine } from "@/Engine/Running";
import { SDK_DataReport } from "@/Report/All/SDK_DataReport";
import { Simulation_DataReport } from "@/Report/All/Simulation_DataReport";
import { Report } from "@/Report/Report";
import { EnumGameProgress, EnumLaunchWindowType } from "./Define_Launch";
import { GameSetting } from "./GameSetting";
import { LaunchSetting } from "./LaunchSetting";

const STYLE = "font-size:24 color:green";
const SECONDS_TO_RETRY = 3;

/** First step of the start-up. Configures the framework and opens the launch window. */
@BFW.Decorator.RegisterGameProgress(EnumGameProgress.eInit)
export class GameProgress_Init implements IGameProgress {
	async OnEnter(): Promise<void> {
		const { EnvironmentKey, PlatformTypeKey } = LaunchSetting.Instance;
		engine.platform.console.log("%c 启动环境 %s", STYLE, EnvironmentKey);
		engine.platform.console.log("%c 启动平台 %s", STYLE, PlatformTypeKey);
		this.CloseBFWDebug();
		this.InitReport();
		this.InitUIConfig();
		await this.LoadLaunchWindow();
		// The window must be open first, because only an open window receives the progress events.
		await BFW.UIMgr.Open(EnumLaunchWindowType.eLaunch);
		// Lets the device draw the window first, because the next steps keep the device busy.
		await engine.waits.nextFrame();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eInitSDK);
	}

	OnUpdate(): void {}

	OnLeave(): void {}

	/** Closes some log channels of the framework. */
	CloseBFWDebug(): void {
		const { Debug } = BFW_Config;
		Debug.DebugMainSwitch = false;
		Debug.OpenLoadDebug = false;
		Debug.OpenNodePoolDebug = false;
		Debug.OpenEventDebug = false;
		Debug.OpenLocalStorageDebug = false;
		Debug.OpenGameProgressDebug = false;
	}

	/** Sets up the analytics reports. `IsOpen` must come first, because `Init` does nothing while `IsOpen` is false. */
	private InitReport(): void {
		Report.IsOpen = GameSetting.Instance.IsOpenReport;
		Report.Init("", [new Simulation_DataReport(), new SDK_DataReport()]);
	}

	/** Sets up the window layers and masks. Must be called before the first window opens. */
	InitUIConfig(): void {
		for (const layer of [EnumWindowLayerType.eSecondUI, EnumWindowLayerType.eThirdUI, EnumWindowLayerType.ePopup]) {
			BFW.UIMgr.SetWindowLayerRelationType(layer, EnumWindowRelationType.eMutex);
		}
		// With the default opacity, the masks would almost hide the town behind the windows.
		BFW.UIMgr.SetMaskAlpha = 0.62;
	}

	/** Loads the launch window. Tries again until this succeeds, because errors are shown in this window. */
	private async LoadLaunchWindow(): Promise<void> {
		const { WindowConfig } = BFW_Config;
		const { WindowBundleName } = WindowConfig;
		WindowConfig.WindowBundleName = "main_resources";
		while (!(await BFW.UIMgr.LoadWindow(EnumLaunchWindowType.eLaunch))) {
			engine.platform.console.error(`加载启动界面失败，${SECONDS_TO_RETRY}秒后重试`);
			await engine.waits.wait(SECONDS_TO_RETRY);
		}
		WindowConfig.WindowBundleName = WindowBundleName;
	}
}
