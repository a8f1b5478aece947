/*
 * Runs the inherited mobile functions on the object from `wx()`.
 */
import { ABS_ScriptedMobile } from "../ABS/ABS_ScriptedMobile";
import { type WXApi, wx } from "./WXApi";

export class WXMobile extends ABS_ScriptedMobile {
	protected override get Api(): WXApi {
		return wx();
	}
}
