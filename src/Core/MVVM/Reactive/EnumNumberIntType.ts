/** How a watched number is made whole. */
export enum EnumNumberIntType {
	eNone,
	eCeil,
	eFloor,
	eRound,
}
