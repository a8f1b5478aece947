/*
 * Runs the inherited rewarded video logic on the object from `wx()`.
 */
import { ABS_ScriptedRewardedVideoAD } from "../ABS/ABS_ScriptedRewardedVideoAD";
import { type WXApi, wx } from "./WXApi";

export class WXRewardedVideoAD extends ABS_ScriptedRewardedVideoAD {
	protected override get Api(): WXApi {
		return wx();
	}
}
