/*
 * Connects the reward slot of the web SDK to the simulated ad overlay.
 */
import { engine } from "@/Engine/Running";
import type { AdPositionData, PlatformVideoAd } from "../../Base/VideoAd";
import { adWithHandlersIn } from "../../Helper/adWithHandlersIn";
import { SDKSimulationVideoAD } from "../../Helper/SDKSimulationVideoAD";
import { WebVideoAD } from "../Common/WebVideoAD";

/** Ad slot that shows the simulated ad. */
export class InternalTestWebRewardVideo extends WebVideoAD {
	protected override InnerCreatAd(_adUnitId: string): PlatformVideoAd {
		// The handlers are stored on the shared `SDKSimulationVideoAD`, not in the inherited
		// fields of this slot.
		return adWithHandlersIn(SDKSimulationVideoAD, {
			Begin: "BeginAdEvent",
			Finish: "FinishAdEvent",
			Close: "CloseAdEvent",
			Click: "ClickAdEvent",
		});
	}

	/**
	 * Only opens the overlay. The finish and close events come later, unlike in the parent class,
	 * which calls them before it returns.
	 */
	protected override InnerShowAd(data: AdPositionData): void {
		engine.platform.console.log(`显示广告，参数为：${JSON.stringify(data)}`);
		SDKSimulationVideoAD.ShowVideoAD();
	}
}
