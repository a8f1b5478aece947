/*
 * Builds one list of hand-placed props while the module loads. The arena, the gate and the lotus
 * flowers take their positions from the tables of places and water, so they follow changes there;
 * the others have fixed map positions.
 */
import { PLACES } from "./Places";
import type { Point } from "./Polyline";
import type { PropName } from "./PropSizes";
import { LOTUS_SPOTS } from "./Water";

export interface Prop {
	name: PropName;
	/** Map position of the prop's foot. */
	foot: Point;
	mirrored?: boolean;
}

/**
 * The cast hides a failed search: a picture name that is not in PLACES gives an undefined foot.
 * This constant must stay above CHOSEN_PROPS, which calls it during loading.
 */
const footOf = (picture: string) => PLACES.find((place) => place.picture === picture)?.foot as Point;

/** Props at fixed positions. `randomPlants` returns more props at random positions. */
export const CHOSEN_PROPS: Prop[] = [
	{ name: "arena", foot: footOf("arena") },
	{ name: "gate", foot: footOf("gate") },
	...LOTUS_SPOTS.map((foot): Prop => ({ name: "lotus", foot })),
	...propsAt("garland", [
		[303, 618],
		[972, -6],
	]),
	...propsAt("lanternPost", [
		[430, 262],
		[748, 262],
		[392, 632],
		[640, 634],
		[960, 640],
		[262, 420],
		[160, -40],
		[160, -300],
	]),
	...propsAt("bench", [
		[890, 250],
		[1190, 250],
	]),
	...propsAt("fence", [
		[74, 22],
		[376, 14],
		[470, 14],
		[1414, -38],
	]),
	{ name: "well", foot: [396, 190] },
	{ name: "signpost", foot: [366, 116] },
	{ name: "stall", foot: [58, 110] },
	{ name: "hay", foot: [56, 776] },
	...propsAt("hen", [
		[226, 786],
		[186, 770],
		[60, -60],
	]),
	{ name: "cat", foot: [46, 246] },
	{ name: "boat", foot: [590, -218] },
	...propsAt("duck", [
		[500, -262],
		[466, -290],
		[700, -286],
	]),
];

/**
 * Can stand below its callers because function declarations are hoisted.
 */
function propsAt(name: PropName, feet: Point[]): Prop[] {
	return feet.map((foot) => ({ name, foot }));
}
