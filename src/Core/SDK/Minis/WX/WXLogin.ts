import { engine } from "@/Engine/Running";
import type { SDKLoginInfo, SDKUserInfo } from "../../Base/records";
import { SDKHelper } from "../../Helper/SDKHelper";
import { ABS_ScriptedLogin } from "../ABS/ABS_ScriptedLogin";
import { type WXApi, type WXUser, type WXUserInfoButton, wx } from "./WXApi";

export class WXLogin extends ABS_ScriptedLogin {
	protected override get Api(): WXApi {
		return wx();
	}

	/** Logs in. If the login fails, resolves with `IsSuccess` set to false. */
	override Login(): Promise<SDKLoginInfo> {
		engine.platform.console.error("微信平台登入");
		const info = SDKHelper.DefaultLoginInfo(false);
		return new Promise((resolve) => {
			this.Api.login({
				success: ({ code }) => {
					this.mCode = code;
					Object.assign(info, { IsSuccess: true, Code: code });
				},
				complete: () => resolve(info),
			});
		});
	}

	/**
	 * Returns the player's name and picture. Waits for the player's consent if the player has not agreed yet, or if
	 * `skipsAuthorisation` is true.
	 */
	override async UserInfo(button?: object, skipsAuthorisation = false): Promise<SDKUserInfo> {
		const isAuthorised = !skipsAuthorisation && (await this.IsAuthorize());
		return isAuthorised ? this.GetUseInfoByAuthorize() : this.GetUseInfoByNotAuthorize(button);
	}

	private GetUseInfoByAuthorize(): Promise<SDKUserInfo> {
		return new Promise((resolve) => {
			this.Api.getUserInfo({
				success: ({ userInfo }) => resolve(this.toUserInfo(userInfo)),
				fail: () => resolve(SDKHelper.DefaultUserInfo(this.mCode)),
			});
		});
	}

	/** Shows the platform's button that asks for the player's name and picture. Waits until the player agrees. */
	private GetUseInfoByNotAuthorize(description?: object): Promise<SDKUserInfo> {
		const button = this.CreatUserInfoButton(description);
		return new Promise((resolve) => {
			button.onTap(({ userInfo }) => {
				if (!userInfo?.nickName || !userInfo.avatarUrl) return;

				button.hide();
				resolve(this.toUserInfo(userInfo as WXUser));
			});
		});
	}

	private CreatUserInfoButton(description?: object): WXUserInfoButton {
		return this.Api.createUserInfoButton(description);
	}

	private IsAuthorize(): Promise<boolean> {
		return new Promise((resolve) => {
			this.Api.getSetting({
				success: ({ authSetting }) => resolve(authSetting["scope.userInfo"] === true),
				fail: () => resolve(false),
			});
		});
	}

	private toUserInfo({ nickName, avatarUrl, gender }: WXUser): SDKUserInfo {
		return { Code: this.mCode, Name: nickName, HeadUrl: avatarUrl, Gender: gender };
	}
}
