import { ABS_SDK } from "../../Base/ABS_SDK";

/** Base class of all web SDKs. `WebExtend` accepts only SDKs of this class. */
export abstract class ABS_WebSDK extends ABS_SDK {}
