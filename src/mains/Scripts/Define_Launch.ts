export enum EnumLanguageType {
	eCN = 0,
	eCN_Old = 1,
	eEN = 2,
}
