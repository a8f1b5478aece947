/*
 * Renames the game's share data to the fields that this platform's share call takes.
 */
import type { ShareParam } from "../../Base/records";
import { ABS_ScriptedShare } from "../ABS/ABS_ScriptedShare";
import { type QVApi, qv } from "./QVApi";

export class QVShare extends ABS_ScriptedShare {
	protected override get Api(): QVApi {
		return qv();
	}

	protected override toPlatformFormat(param: ShareParam): object {
		return this.ChangeShareToQVShare(param);
	}

	ChangeShareToQVShare({ Title, ImageUrl, ImageUrlId, Query }: ShareParam): object {
		// The title also serves as the description, and `ImageUrlId` is sent as `templateId`.
		return { title: Title, desc: Title, imageUrl: ImageUrl, templateId: ImageUrlId, query: Query };
	}
}
