/*
 * Converts the platform's enter answers into the game's own options. A launch and a later return
 * give the same fields.
 */
import type { GameEnterOptions } from "../../Base/records";
import { ABS_ScriptedEvent } from "../ABS/ABS_ScriptedEvent";
import { type QVApi, type QVEnterAnswer, qv } from "./QVApi";

export class QVEvent extends ABS_ScriptedEvent<QVEnterAnswer> {
	protected override get Api(): QVApi {
		return qv();
	}

	protected override launchOptionsOf(answer: QVEnterAnswer): GameEnterOptions {
		return this.showOptionsOf(answer);
	}

	protected override showOptionsOf({ query, referrerInfo }: QVEnterAnswer): GameEnterOptions {
		// Destructuring a missing `referrerInfo` would throw. The empty object leaves both fields
		// undefined.
		const { appId, extraData } = referrerInfo ?? {};
		return { query, referrerInfo: { appId, extraData } };
	}
}
