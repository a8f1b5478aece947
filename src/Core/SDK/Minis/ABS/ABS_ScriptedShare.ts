import type { ShareParam } from "../../Base/records";
import { MiniShare } from "../Common/MiniShare";
import type { PlatformShare } from "./ABS_MiniShare";
import type { MiniGameApi } from "./MiniGameApi";

/** Shares through the platform's script object. */
export abstract class ABS_ScriptedShare extends MiniShare {
	protected abstract get Api(): MiniGameApi;
	/** As the platform wants it. */
	protected abstract recordOf(param: ShareParam): object;

	protected override CreatShare(): PlatformShare {
		return {
			ShowShareMenu: (options) => this.Api.showShareMenu(options),
			OnShareAppMessage: (content) => this.Api.onShareAppMessage(() => content && this.recordOf(content())),
			ShareAppMessage: (param) => this.Api.shareAppMessage(this.recordOf(param)),
		};
	}
}
