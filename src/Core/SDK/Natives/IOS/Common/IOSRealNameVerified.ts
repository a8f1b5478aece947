/*
 * Sends the real-name request to the iOS host app; the inherited `CheckRealName` waits for the
 * reply event.
 */
import { engine } from "@/Engine/Running";
import { NativeRealNameVerified } from "../../Common/NativeRealNameVerified";

export class IOSRealNameVerified extends NativeRealNameVerified {
	protected override Bridge_CheckRealName(replyName: string): void {
		engine.platform.console.warn("IOS环境检测实名认证");
		this.CallHost("CheckRealName:", replyName);
	}
}
