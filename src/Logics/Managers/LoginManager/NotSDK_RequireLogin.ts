import { ABS_Login } from "./ABS_Login";

/** Login for platforms without accounts. Always succeeds. */
export class NotSDK_RequireLogin extends ABS_Login {
	override async Login(): Promise<boolean> {
		return true;
	}

	override async CheckRealName(): Promise<boolean> {
		return true;
	}
}
