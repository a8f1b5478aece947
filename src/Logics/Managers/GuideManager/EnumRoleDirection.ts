/** Where a speaker stands in the dialogue. */
export enum EnumRoleDirection {
	eLeft = 1,
	eRight = 2,
}
