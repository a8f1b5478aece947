/** Features of the game that unlock at a player level. The values are the keys of `TSystem`. */
export enum EnumSystem {
	eNewTask = 1,
	eChest = 2,
	eWorker = 3,
	eActivity = 4,
	eShop = 5,
	eOneFind = 6,
	eTips = 7,
	eOffline = 8,
	eSponsors = 9,
	eGoldAd = 10,
}
