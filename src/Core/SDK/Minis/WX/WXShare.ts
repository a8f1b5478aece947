/*
 * Renames the game's share data to the fields that this platform's share call takes.
 */
import type { ShareParam } from "../../Base/records";
import { ABS_ScriptedShare } from "../ABS/ABS_ScriptedShare";
import { type WXApi, wx } from "./WXApi";

export class WXShare extends ABS_ScriptedShare {
	protected override get Api(): WXApi {
		return wx();
	}

	protected override toPlatformFormat(param: ShareParam): object {
		return this.ChangeShareToWXShare(param);
	}

	ChangeShareToWXShare({ Title, ImageUrl, ImageUrlId, Query }: ShareParam): object {
		// Only these four fields are copied. Others, such as `Callback`, don't reach the result.
		return { title: Title, imageUrl: ImageUrl, imageUrlId: ImageUrlId, query: Query };
	}
}
