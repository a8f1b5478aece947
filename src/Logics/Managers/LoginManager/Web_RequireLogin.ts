import { NotSDK_RequireLogin } from "./NotSDK_RequireLogin";

/** Login for the game on a web page, which has no accounts. */
export class Web_RequireLogin extends NotSDK_RequireLogin {}
