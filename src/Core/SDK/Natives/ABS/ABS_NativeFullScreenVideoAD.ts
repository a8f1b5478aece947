/*
 * Marks the inherited native video ad logic as full-screen through `VideoType`.
 */
import { EnumVideoADType } from "../../Base/ABS_VideoAD";
import { ABS_NativeVideoAD } from "./ABS_NativeVideoAD";

export abstract class ABS_NativeFullScreenVideoAD extends ABS_NativeVideoAD {
	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eFullScreenAd;
	}
}
