import { ABS_SDK } from "../../Base/ABS_SDK";

/** Base class of all mini-game SDKs. `MiniExtend` accepts only SDKs of this class. */
export abstract class ABS_MiniSDK extends ABS_SDK {}
