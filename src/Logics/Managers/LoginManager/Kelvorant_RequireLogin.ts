/*
 * Passes login and real-name check on to the SDK. A missing or negative result shows a toast and
 * gives false; an exception goes on to the caller.
 */
import { SDK } from "@/Core/SDK/SDK";
import { Managers } from "../Managers";
import { ABS_Login } from "./ABS_Login";

/** Login with the publisher's accounts on phones. */
export class Kelvorant_RequireLogin extends ABS_Login {
	override async Login(): Promise<boolean> {
		const info = await SDK.Login();
		if (info?.IsSuccess) return true;

		Managers.FlutterMsgMgr.ShowOneInCenter("登入失败");
		return false;
	}

	override async CheckRealName(): Promise<boolean> {
		const info = await SDK.CheckRealName();
		if (info?.IsRealName) return true;

		Managers.FlutterMsgMgr.ShowOneInCenter("未进行实名认证");
		return false;
	}
}
