import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Component } from "@/Engine/Scene/Component";
import { EnumGameProgress } from "./Define_Launch";
import { ShowRestartButton } from "./ShowRestartButton";

/** Starts the game. `start` runs after the settings components of the same node have loaded. */
export class Main extends Component {
	override start(): void {
		BFW.Create();
		BFW.GameProgressMatchMgr.RegisterFailureFunc((step) => ShowRestartButton(`启动步骤${step}失败`));
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eInit);
	}
}
