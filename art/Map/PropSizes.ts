/** Distance from the lower edge of a prop's picture up to the prop's foot, in design units. */
export const FOOT_MARGIN = 24;

export const PROP_SIZES = {
	arena: [460, 460],
	gate: [240, 220],
	leafTree: [100, 130],
	limeTree: [100, 130],
	blossomTree: [100, 130],
	appleTree: [100, 130],
	mapleTree: [100, 130],
	pine: [90, 130],
	bamboo: [100, 144],
	berryBush: [70, 64],
	roseBush: [70, 64],
	flowerBush: [70, 64],
	reeds: [60, 80],
	lotus: [70, 64],
	rock: [70, 64],
	lanternPost: [70, 100],
	garland: [150, 144],
	boat: [140, 90],
	duck: [64, 64],
	hen: [54, 70],
	cat: [60, 76],
	fence: [100, 60],
	bench: [70, 64],
	well: [90, 136],
	signpost: [110, 100],
	stall: [100, 90],
	hay: [100, 80],
} satisfies Record<string, [width: number, height: number]>;

export type PropName = keyof typeof PROP_SIZES;
