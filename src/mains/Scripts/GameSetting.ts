import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { LaunchSetting } from "./LaunchSetting";

/** What the game may do in this build. */
export class GameSetting extends Component {
	private static sInstance: GameSetting;

	/** `VITE_SHOW_ADS=true npm start` plays them in the browser. */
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

	/** Without ads, whoever asks for one gets its reward at once. */
	get IsOpenAD(): boolean {
		return this.isOpenAD || isWithPublisher();
	}

	get IsOpenReport(): boolean {
		return this.isOpenReport || isWithPublisher();
	}

	/** Whether the save data also goes to the maker's server. */
	get IsRequestSaveData(): boolean {
		return false;
	}
}

function isWithPublisher(): boolean {
	const { IsOnline, IsDefaultPlatform } = LaunchSetting.Instance;
	return IsOnline && !IsDefaultPlatform;
}
