/** The kinds of a hero's wish. */
export enum EnumHeroTargetType {
	/** Buy goods in a store. */
	eBuyItem = 1,
	/** Fight a monster of one group in the arena. */
	eBattleMonster = 2,
	/** Sell spoils at the market. */
	eSaleItem = 3,
}
