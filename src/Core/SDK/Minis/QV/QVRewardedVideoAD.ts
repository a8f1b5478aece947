/*
 * Runs the inherited rewarded video logic on the object from `qv()`.
 */
import { ABS_ScriptedRewardedVideoAD } from "../ABS/ABS_ScriptedRewardedVideoAD";
import { type QVApi, qv } from "./QVApi";

export class QVRewardedVideoAD extends ABS_ScriptedRewardedVideoAD {
	protected override get Api(): QVApi {
		return qv();
	}
}
