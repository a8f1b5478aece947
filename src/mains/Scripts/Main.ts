import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Component } from "@/Engine/Scene/Component";
import { EnumGameProgress } from "./Define_Launch";

/** Starts the game. By then the settings beside it have loaded. */
export class Main extends Component {
	override start(): void {
		BFW.Create();
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eInit);
	}
}
