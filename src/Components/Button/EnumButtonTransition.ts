/**
 * Numbers the press effects from `NONE` = 0 to `ALPHA` = 4.
 */
export enum EnumButtonTransition {
	NONE,
	COLOR,
	SPRITE,
	SCALE,
	ALPHA,
}
