/** Kinds of chests in the shop. */
export enum EnumShopChestType {
	eFree = 0,
	eDiamond = 1,
	eAd = 2,
}
