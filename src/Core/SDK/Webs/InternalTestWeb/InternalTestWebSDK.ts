import { WebSDK } from "../Common/WebSDK";
import { InternalTestWebRewardVideo } from "./InternalTestWebRewardVideo";

/** Default SDK of the game in a web page. The video ads of this SDK are only simulated. */
export class InternalTestWebSDK extends WebSDK {
	override async Init(): Promise<void> {
		await super.Init();
		this.mRewardVideoAD = new InternalTestWebRewardVideo(["test"]);
	}
}
