/*
 * Plays a sound when a request listed in `SOUNDS` changes the game's data. The callback is
 * registered once with the network manager and looks up the url of the request on each call.
 * Nothing limits how often these sounds play.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumHttpUrl } from "@/Datas/TableConfig";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { Managers } from "@/Logics/Managers/Managers";

/** Sounds that are played after a request. Leave out requests for which a window already plays a sound. */
const SOUNDS: Partial<Record<number | string, EnumAudioUrl>> = {
	[EnumHttpUrl.eBuildStartUnlock]: EnumAudioUrl.eBuild,
	[EnumHttpUrl.eStoreUnlockStaff]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eStoreUnlockHero]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eStoreUnlockCargo]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eCaveUnlockStaff]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eCaveUnlockMonster]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eExtendMonsterCount]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eTaskBoxUnlockSeat]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eUnlockMarketGrid]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eLockPost]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eWorkerBuy]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eBuyMonthCard]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eBuylevelCard]: EnumAudioUrl.eBuy,
	[EnumHttpUrl.eCaveSellMonster]: EnumAudioUrl.ePutIn,
	[EnumHttpUrl.ePostGoToCity]: EnumAudioUrl.eHooves,
};

/** Turns on the sounds in `SOUNDS`. */
export function playRequestSounds(): void {
	Managers.NetMgr.RegisterChangeDataCallback((url) => {
		// A url that is not in the table gives `undefined` and stays silent, so a new sound needs
		// only a new entry in `SOUNDS`.
		const sound = SOUNDS[url];
		if (sound) BFW.AudioMgr.PlayEffect(sound);
	}, null);
}
