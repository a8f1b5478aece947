/** Activities of the game. The values are the keys of `TActivity`. */
export enum EnumActivityType {
	eCycleCard = 0,
	eFirstChargeGift = 1,
	eLimitTimeGift = 2,
	eGrowthFund = 3,
	eTreasure = 4,
	eSevenDayGoal = 5,
	eDailyTask = 6,
}
