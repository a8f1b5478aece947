/** Way in which a watched number is rounded to a whole number. */
export enum EnumNumberIntType {
	eNone,
	eCeil,
	eFloor,
	eRound,
}
