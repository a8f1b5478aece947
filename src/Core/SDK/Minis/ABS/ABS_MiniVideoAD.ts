import { ABS_VideoAD, EnumVideoADType } from "../../Base/ABS_VideoAD";

/** Every slot of a mini-game shows rewarded ads. */
export abstract class ABS_MiniVideoAD extends ABS_VideoAD {
	override get VideoType(): EnumVideoADType {
		return EnumVideoADType.eRewardAd;
	}
}
