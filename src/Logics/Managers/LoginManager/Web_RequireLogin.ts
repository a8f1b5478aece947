import { NotSDK_RequireLogin } from "./NotSDK_RequireLogin";

/** A page of its own has no accounts either. */
export class Web_RequireLogin extends NotSDK_RequireLogin {}
