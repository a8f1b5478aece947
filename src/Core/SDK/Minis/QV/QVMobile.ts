/*
 * Runs the inherited mobile functions on the object from `qv()`.
 */
import { ABS_ScriptedMobile } from "../ABS/ABS_ScriptedMobile";
import { type QVApi, qv } from "./QVApi";

export class QVMobile extends ABS_ScriptedMobile {
	protected override get Api(): QVApi {
		return qv();
	}
}
