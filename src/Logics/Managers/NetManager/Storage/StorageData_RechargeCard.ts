/** Week card, month card and growth fund. */
export class StorageData_RechargeCard {
	/** The daily rewards that are left to take. */
	monthCardDay = 0;
	weekCardDay = 0;
	/** When the next daily reward can be taken; 0: there is no card. */
	monthCardTime = 0;
	weekCardTime = 0;
	/** The growth fund is bought. */
	hasLevelCard = false;
	/** 1 at each `TActivityGrowthFund` id whose reward was taken. */
	levelIndex: (number | null)[] = [];
	/** Watched ads that count towards the card. */
	month_ad_count = 0;
	week_ad_count = 0;
}
