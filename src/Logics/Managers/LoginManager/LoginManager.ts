import { engine } from "@/Engine/Running";
import type { EnumEnvironmentType, PlatformType } from "@/mains/Scripts/Define_Launch";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";
import type { ABS_Login } from "./ABS_Login";

/** Logs the player in as the platform wants it. */
export class LoginManager {
	private readonly mLoginDic = new Map<EnumEnvironmentType, Map<PlatformType, ABS_Login>>();

	/** The second one for the same platform replaces the first. */
	RegisterLogin(login: ABS_Login): void {
		const platforms = this.mLoginDic.get(login.Environment) ?? new Map<PlatformType, ABS_Login>();
		this.mLoginDic.set(login.Environment, platforms.set(login.Platform, login));
	}

	/** The one for the platform on which the game runs. */
	GetLogin(): ABS_Login | undefined {
		const { Environment, PlatformType } = LaunchSetting.Instance;
		const login = this.mLoginDic.get(Environment)?.get(PlatformType);
		if (!login) {
			engine.platform.console.error(`找不到登入环境<${Environment}>的平台<${PlatformType}>，不进入游戏`);
		}
		return login;
	}

	async Login(): Promise<boolean> {
		return (await this.GetLogin()?.Login()) ?? false;
	}

	async CheckRealName(): Promise<boolean> {
		return (await this.GetLogin()?.CheckRealName()) ?? false;
	}
}
