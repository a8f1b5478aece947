import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Component } from "@/Engine/Scene/Component";
import { EnumGameProgress } from "./Define_Launch";
import { ShowRestartButton } from "./ShowRestartButton";

/**
 * Starts the game. This happens in `start`, because `LaunchSetting` and `GameSetting` on the same node are ready only
 * after their `onLoad`.
 */
export class Main extends Component {
	override start(): void {
		BFW.Create();
		BFW.GameProgressMatchMgr.RegisterFailureFunc((step) => ShowRestartButton(`启动步骤${step}失败`));
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eInit);
	}
}
