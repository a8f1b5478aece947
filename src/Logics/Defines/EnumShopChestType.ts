/** How a chest of the shop is paid. */
export enum EnumShopChestType {
	eFree = 0,
	eDiamond = 1,
	eAd = 2,
}
