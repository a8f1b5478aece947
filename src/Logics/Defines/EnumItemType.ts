/** Basic items. The values are the keys of `TItem`. */
export enum EnumItemType {
	/** Diamonds, the rare currency. */
	eDiamond = 1,
	eGold = 2,
	/** Power. The player spends power to call heroes into the town. */
	ePower = 3,
	/** Ad card. The player can pay with one card instead of watching a rewarded video. */
	eAdCard = 4,
	/** Fame, the experience of the player. */
	eExp = 5,
	/** Hero badges, the experience of the hero statue. */
	eAchiveExp = 6,
}
