/*
 * Default real-name part: the request only logs a warning and calls no host app.
 */
import { warnMissing } from "../../Helper/warnMissing";
import { ABS_NativeRealNameVerified } from "../ABS/ABS_NativeRealNameVerified";

export class NativeRealNameVerified extends ABS_NativeRealNameVerified {
	protected override Bridge_CheckRealName(_replyName: string): void {
		warnMissing("原生环境是否实名认证");
	}
}
