import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Component } from "@/Engine/Scene/Component";
import { EnumGameProgress } from "./Define_Launch";
import { OfferNewStart } from "./OfferNewStart";

/** Starts the game. `start` runs after the settings components of the same node have loaded. */
export class Main extends Component {
	override start(): void {
		BFW.Create();
		BFW.GameProgressMatchMgr.RegisterFailureFunc((step) => OfferNewStart(`启动步骤${step}失败`));
		BFW.GameProgressMatchMgr.ChangeProgress(EnumGameProgress.eInit);
	}
}
