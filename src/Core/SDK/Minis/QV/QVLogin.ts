import { engine } from "@/Engine/Running";
import type { SDKLoginInfo, SDKUserInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";
import { ABS_ScriptedLogin } from "../ABS/ABS_ScriptedLogin";
import { type QVApi, qv } from "./QVApi";

export class QVLogin extends ABS_ScriptedLogin {
	/** If `mIsForceLogin` is true, players who are not logged in see the platform's login page. */
	constructor(private readonly mIsForceLogin = false) {
		super();
	}

	protected override get Api(): QVApi {
		return qv();
	}

	/** Logs in. If the login fails, resolves with `IsSuccess` set to false. */
	override Login(): Promise<SDKLoginInfo> {
		engine.platform.console.error("Kelvorant平台登入");
		const info = { ...SDKHelper.DefaultLoginInfo(false), Data: { anonymousCode: "" } };
		return new Promise((resolve) => {
			this.Api.login({
				force: this.mIsForceLogin,
				success: ({ code, anonymousCode }) => {
					this.mCode = code;
					Object.assign(info, { IsSuccess: true, Code: code, Data: { anonymousCode } });
				},
				complete: () => resolve(info),
			});
		});
	}

	override UserInfo(): Promise<SDKUserInfo> {
		let info = SDKHelper.DefaultUserInfo(this.mCode);
		return new Promise((resolve) => {
			this.Api.getUserInfo({
				success: ({ userInfo: { nickName, avatarUrl, gender } }) => {
					info = { Code: this.mCode, Name: nickName, HeadUrl: avatarUrl, Gender: gender };
				},
				complete: () => resolve(info),
			});
		});
	}
}
