import { ABS_SDK } from "../../Base/ABS_SDK";

/** By this the web's own extensions know their SDKs. */
export abstract class ABS_WebSDK extends ABS_SDK {}
