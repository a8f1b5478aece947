/** Kinds of wishes that heroes have. */
export enum EnumHeroTargetType {
	/** To buy goods in a store. */
	eBuyItem = 1,
	/** To fight a monster in the arena. */
	eBattleMonster = 2,
	/** To sell spoils at the market. */
	eSaleItem = 3,
}
