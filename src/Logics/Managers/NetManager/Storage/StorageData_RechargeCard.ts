/** State of the week card, the month card and the growth fund. */
export class StorageData_RechargeCard {
	/** Number of daily rewards that are left on the card. */
	monthCardDay = 0;
	weekCardDay = 0;
	/**
	 * Time of the next daily reward, in milliseconds. After the last reward, this is the time when the card ends. 0 if
	 * the player does not have the card.
	 */
	monthCardTime = 0;
	weekCardTime = 0;
	/** True if the player has bought the growth fund. */
	hasLevelCard = false;
	/** 1 for each taken reward of the growth fund. The index is the reward's id in `TActivityGrowthFund`. */
	levelIndex: (number | null)[] = [];
	/** Number of watched ads that count towards the month card. */
	month_ad_count = 0;
	week_ad_count = 0;
}
