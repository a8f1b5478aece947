import { ABS_VideoAD, EnumVideoADType } from "../../Base/ABS_VideoAD";

/** Ad slot of a mini-game. All video ads of a mini-game count as rewarded ads. */
export abstract class ABS_MiniVideoAD extends ABS_VideoAD {
	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eRewardAd;
	}
}
