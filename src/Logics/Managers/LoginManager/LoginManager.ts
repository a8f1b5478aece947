import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import type { EnumEnvironmentType, PlatformType } from "@/mains/Scripts/Define_Launch";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";
import type { ABS_Login } from "./ABS_Login";

/** Logs the player in with the login of the current platform. */
export class LoginManager {
	private readonly mLoginDic = new Map<EnumEnvironmentType, Map<PlatformType, ABS_Login>>();

	/** Registers the login of a platform. Replaces an earlier login for the same platform. */
	RegisterLogin(login: ABS_Login): void {
		const platforms = this.mLoginDic.get(login.Environment) ?? new Map<PlatformType, ABS_Login>();
		this.mLoginDic.set(login.Environment, platforms.set(login.Platform, login));
	}

	/** Returns the login of the platform on which the game runs. Returns undefined if there is none. */
	GetLogin(): ABS_Login | undefined {
		const { Environment, PlatformType } = LaunchSetting.Instance;
		const login = this.mLoginDic.get(Environment)?.get(PlatformType);
		if (!login) {
			engine.platform.console.error(`找不到登入环境<${Environment}>的平台<${PlatformType}>，不进入游戏`);
		}
		return login;
	}

	Login(): Promise<boolean> {
		return this.callLogin((login) => login.Login());
	}

	CheckRealName(): Promise<boolean> {
		return this.callLogin((login) => login.CheckRealName());
	}

	/** Calls a method of the platform's login. Returns false if there is no login or if the method fails. */
	private async callLogin(method: (login: ABS_Login) => Promise<boolean>): Promise<boolean> {
		const login = this.GetLogin();
		try {
			return login ? await method(login) : false;
		} catch (error) {
			logFailure("logging in on the platform", error);
			return false;
		}
	}
}
