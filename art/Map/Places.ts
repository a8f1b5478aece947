import type { Point } from "./Polyline";

export type PlaceKind = "gate" | "store" | "special" | "cave" | "arena";

export interface Place {
	/** Id of the building in the game's tables. */
	id: number;
	/** Name of the building's pictures. */
	picture: string;
	kind: PlaceKind;
	/** Map position of the middle of the building's lower edge. */
	foot: Point;
	/** Map position where people enter and leave. Default: just in front of the building. */
	door?: Point;
	/** Picture name of the building whose door people use. Default: this building. */
	usesDoorOf?: string;
}

/** All buildings of the town. */
export const PLACES: Place[] = [
	{ id: 0, picture: "gate", kind: "gate", foot: [224, 28], door: [224, 38] },
	{ id: 1, picture: "tavern", kind: "store", foot: [128, 270] },
	{ id: 2, picture: "alchemy", kind: "store", foot: [128, 560] },
	{ id: 3, picture: "smithy", kind: "store", foot: [530, 95] },
	{ id: 4, picture: "general", kind: "store", foot: [804, 95] },
	{ id: 5, picture: "stable", kind: "store", foot: [128, 850] },
	{ id: 6, picture: "clinic", kind: "store", foot: [1230, 520] },
	{ id: 7, picture: "armour", kind: "store", foot: [1388, 325] },
	{ id: 8, picture: "antique", kind: "store", foot: [1340, 800] },
	{ id: 9, picture: "statue", kind: "special", foot: [1035, 330], usesDoorOf: "gate" },
	{ id: 10, picture: "market", kind: "special", foot: [1240, 60] },
	{ id: 11, picture: "post", kind: "special", foot: [1190, -225] },
	{ id: 12, picture: "dragon_cave", kind: "cave", foot: [500, 830] },
	{ id: 13, picture: "turtle_cave", kind: "cave", foot: [716, 830] },
	{ id: 14, picture: "flame_cave", kind: "cave", foot: [890, 468] },
	{ id: 15, picture: "bird_cave", kind: "cave", foot: [1000, 830] },
	{ id: 16, picture: "arena", kind: "arena", foot: [545, 330], door: [545, 372] },
	{ id: 17, picture: "trader", kind: "special", foot: [850, -190] },
];

/** Circle on the map in which heroes and monsters fight. */
export const ARENA_FIELD = { centre: [545, 492] as Point, radius: 110 };

/**
 * Map positions where the sponsor can appear. Must equal `sponsor_appearance_location` in the game's settings. Keep
 * these positions free of other things.
 */
export const SPONSOR_SPOTS: Point[] = [
	[409, 713],
	[843, 973],
];

export const placeOf = (id: number) => PLACES.find((place) => place.id === id) as Place;

/** Returns the building whose door people use to enter the given building. Usually this is the same building. */
export const entranceOf = (place: Place) => PLACES.find(({ picture }) => picture === place.usesDoorOf) ?? place;

export function doorOf(place: Place): Point {
	const { door, foot } = entranceOf(place);
	return door ?? [foot[0], foot[1] - 14];
}
