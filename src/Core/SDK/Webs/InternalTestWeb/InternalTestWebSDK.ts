import { WebSDK } from "../Common/WebSDK";
import { InternalTestWebRewardVideo } from "./InternalTestWebRewardVideo";

/** The web page as players and testers see it: its rewarded ads are played, not bought. */
export class InternalTestWebSDK extends WebSDK {
	override async Init(): Promise<void> {
		await super.Init();
		this.mRewardVideoAD = new InternalTestWebRewardVideo(["test"]);
	}
}
