import { GuideSwitch } from "./GuideSwitch";

/** Leads new players through the game. It has no guides yet. */
export class GameGuideManager {
	readonly GuideSwitch = new GuideSwitch(this);
	IsOpenGuide = false;

	/** 0: none. */
	get CurMainGuideId(): number {
		return 0;
	}

	/** Takes up what the player has done so far. */
	SyncNetGuideData(_mainGuideId: number, _doneMainGuides: readonly number[], _doneSteps: readonly number[]): void {}

	/** Goes on with the guide that is running; false: there is none. */
	async LaunchGuide(): Promise<boolean> {
		return false;
	}
}
