import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { LaunchSetting } from "./LaunchSetting";

/** Settings that turn features of the game on or off in this build. */
export class GameSetting extends Component {
	private static sInstance: GameSetting;

	/** `VITE_SHOW_ADS=true npm start` turns on simulated ads in the browser. */
	@stored isOpenAD = import.meta.env.VITE_SHOW_ADS === "true";
	@stored isOpenReport = false;

	static get Instance(): GameSetting {
		return GameSetting.sInstance;
	}

	override onLoad(): void {
		GameSetting.sInstance = this;
	}

	get IsOpenGuide(): boolean {
		return true;
	}

	/** True if the game shows ads. If false, players get the reward of an ad without watching a video. */
	get IsOpenAD(): boolean {
		return this.isOpenAD || isPublisherBuild();
	}

	get IsOpenReport(): boolean {
		return this.isOpenReport || isPublisherBuild();
	}

	/** True if the game also keeps a copy of the save data on the report server. */
	get IsRequestSaveData(): boolean {
		return false;
	}
}

function isPublisherBuild(): boolean {
	const { IsOnline, IsDefaultPlatform } = LaunchSetting.Instance;
	return IsOnline && !IsDefaultPlatform;
}
