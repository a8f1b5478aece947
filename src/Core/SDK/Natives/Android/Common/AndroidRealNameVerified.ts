/*
 * Sends the real-name request to the Android host app; the inherited `CheckRealName` waits for the
 * event `replyName` and reads the answer.
 */
import { engine } from "@/Engine/Running";
import { NativeRealNameVerified } from "../../Common/NativeRealNameVerified";
import { JNI } from "./JNI";

export class AndroidRealNameVerified extends NativeRealNameVerified {
	protected override Bridge_CheckRealName(replyName: string): void {
		engine.platform.console.warn("Android环境检测实名认证");
		this.CallHost("CheckRealName", JNI.oneText, replyName);
	}
}
