/** The basic items by their id in `TItem`. */
export enum EnumItemType {
	/** Bought with money or given as a reward. */
	eDiamond = 1,
	eGold = 2,
	/** Calls heroes into the town. */
	ePower = 3,
	/** Takes the place of one rewarded video. */
	eAdCard = 4,
	/** Fame, the player's experience. */
	eExp = 5,
	/** Hero badges, the experience of the hero statue. */
	eAchiveExp = 6,
}
