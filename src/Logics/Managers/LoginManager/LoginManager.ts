import { logFailure } from "@/Engine/Log";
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

	Login(): Promise<boolean> {
		return this.ask((login) => login.Login());
	}

	CheckRealName(): Promise<boolean> {
		return this.ask((login) => login.CheckRealName());
	}

	/** A platform that breaks counts as one that refuses. */
	private async ask(question: (login: ABS_Login) => Promise<boolean>): Promise<boolean> {
		const login = this.GetLogin();
		try {
			return login ? await question(login) : false;
		} catch (error) {
			logFailure("the platform's login", error);
			return false;
		}
	}
}
