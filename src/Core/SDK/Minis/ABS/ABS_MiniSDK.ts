import { ABS_SDK } from "../../Base/ABS_SDK";

/** By this the extensions of mini-games know their SDKs. */
export abstract class ABS_MiniSDK extends ABS_SDK {}
