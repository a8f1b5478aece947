/*
 * Converts the platform's enter answers into the game's own options. Only the launch options
 * include the referrer.
 */
import type { GameEnterOptions } from "../../Base/records";
import { ABS_ScriptedEvent } from "../ABS/ABS_ScriptedEvent";
import { type WXApi, type WXEnterAnswer, wx } from "./WXApi";

export class WXEvent extends ABS_ScriptedEvent<WXEnterAnswer> {
	protected override get Api(): WXApi {
		return wx();
	}

	protected override launchOptionsOf(answer: WXEnterAnswer): GameEnterOptions {
		// The empty object prevents an exception if `referrerInfo` is missing. Both fields are
		// then undefined.
		const { appId, extraData } = answer.referrerInfo ?? {};
		return { ...this.showOptionsOf(answer), referrerInfo: { appId, extraData } };
	}

	protected override showOptionsOf({ scene, query, shareTicket }: WXEnterAnswer): GameEnterOptions {
		return { scene, query, shareTicket };
	}
}
