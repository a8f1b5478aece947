import { ABS_VideoAD, EnumVideoADType } from "../../Base/ABS_VideoAD";

/** Ad slot of a web page. All video ads of a web page count as rewarded ads. */
export abstract class ABS_WebVideoAD extends ABS_VideoAD {
	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eRewardAd;
	}
}
