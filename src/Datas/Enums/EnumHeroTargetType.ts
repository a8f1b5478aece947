/** Kinds of wishes that heroes have. */
export enum EnumHeroTargetType {
	/** Wish to buy goods in a store. */
	eBuyItem = 1,
	/** Wish to fight a monster in the arena. */
	eBattleMonster = 2,
	/** Wish to sell spoils at the market. */
	eSaleItem = 3,
}
