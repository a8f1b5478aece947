/*
 * Passes shares to the script object after the subclass has translated each `ShareParam` into the
 * platform's own record.
 */
import type { ShareParam } from "../../Base/records";
import { MiniShare } from "../Common/MiniShare";
import type { PlatformShare } from "./ABS_MiniShare";
import type { MiniGameApi } from "./MiniGameApi";

/** Shares content through the script object of a mini-game platform. */
export abstract class ABS_ScriptedShare extends MiniShare {
	protected abstract get Api(): MiniGameApi;
	protected abstract toPlatformFormat(param: ShareParam): object;

	/**
	 * Runs inside the constructor of `ABS_MiniShare`, which then uses `Api` at once for the menu.
	 * `Api` must therefore not depend on instance fields that a subclass initialises.
	 */
	protected override CreatShare(): PlatformShare {
		return {
			ShowShareMenu: (options) => this.Api.showShareMenu(options),
			// Builds the content anew whenever the platform asks for it. Without `content`, the
			// platform receives undefined.
			OnShareAppMessage: (content) => this.Api.onShareAppMessage(() => content && this.toPlatformFormat(content())),
			ShareAppMessage: (param) => this.Api.shareAppMessage(this.toPlatformFormat(param)),
		};
	}
}
