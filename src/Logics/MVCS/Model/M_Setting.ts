/*
 * Gives access to the settings inside the save data and applies the saved volumes to the audio
 * manager at the start. `OnInitData` must run first, because the getters and setters all work on
 * the object it fetches.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Setting } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { EnumLanguageType } from "@/mains/Scripts/Define_Launch";

/**
 * Model of the player's settings. Changed volumes and notification settings are saved together with the next request.
 */
export class M_Setting extends M {
	/**
	 * The object from the save data itself, not a copy, so a change here is at once a change of
	 * the save data.
	 */
	private setting!: StorageData_Setting;

	override OnInitData(): Promise<void> {
		this.setting = NetData.StorageData.setting;
		BFW.AudioMgr.Volume_Music = this.setting.music;
		BFW.AudioMgr.Volume_Effect = this.setting.sound;
		return Promise.resolve();
	}

	get MusicVol(): number {
		return this.setting.music;
	}

	get SoundVol(): number {
		return this.setting.sound;
	}

	get Language(): EnumLanguageType {
		return this.setting.language;
	}

	get IsPushChest(): boolean {
		return this.setting.isPushChest;
	}

	get IsPushPower(): boolean {
		return this.setting.isPushPower;
	}

	/**
	 * Changes the stored values but not the volumes of `BFW.AudioMgr`, which `OnInitData` sets.
	 */
	SetVol(music: number, sound: number): void {
		Object.assign(this.setting, { music, sound });
	}

	SetPush(isPushChest: boolean, isPushPower: boolean): void {
		Object.assign(this.setting, { isPushChest, isPushPower });
	}

	SetLanguage(language: EnumLanguageType): void {
		// Choosing the current language again sends no request.
		if (language === this.setting.language) return;

		this.setting.language = language;
		this.Save();
	}

	Save(): void {
		// Needs no arguments, since the setters have already written to the save data. The result
		// is not awaited.
		Managers.NetMgr.Request(EnumHttpUrl.eSetting);
	}
}
