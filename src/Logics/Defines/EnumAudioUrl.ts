/** Sounds by their name below "Audios/". */
export enum EnumAudioUrl {
	eBg = "bgm_hud",
	eClick = "tap_screen",
	eFindHero = "tap_findhero",
	eOpenChest = "openbox",
	eCollectGold = "tap_takemoney",
	eGetMoney = "get_money",
	eskillLevle = "levelup_skill",
	elevelup = "levelup",
	echangeworker = "change",
}
