import { ABS_VideoAD, EnumVideoADType } from "../../Base/ABS_VideoAD";

/** Every slot of a web page shows rewarded ads. */
export abstract class ABS_WebVideoAD extends ABS_VideoAD {
	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eRewardAd;
	}
}
