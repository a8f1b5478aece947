/** Side of the dialogue on which the speaker stands. */
export enum EnumRoleDirection {
	eLeft = 1,
	eRight = 2,
}
