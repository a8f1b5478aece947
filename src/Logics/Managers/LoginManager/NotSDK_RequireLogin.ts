import { ABS_Login } from "./ABS_Login";

/** For platforms without accounts. */
export class NotSDK_RequireLogin extends ABS_Login {
	override async Login(): Promise<boolean> {
		return true;
	}

	override async CheckRealName(): Promise<boolean> {
		return true;
	}
}
