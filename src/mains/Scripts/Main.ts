import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Component } from "@/Engine/Scene/Component";
import { EnumGameProgress } from "./Define_Launch";
import { ShowRestartButton } from "./ShowRestartButton";

/** Starts the game. Uses `start`, because `LaunchSetting` and `GameSetting` may not be ready in `onLoad`. */
export class Main extends Component {
	override start(): void {
		BFW.Create();
		BFW.GameProgressMatchMgr.RegisterFailureFunc((step) => ShowRestartButton(`启动步骤${step}失败`));
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eInit);
	}
}
