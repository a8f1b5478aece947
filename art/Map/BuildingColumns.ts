import { PICTURE_SCALE } from "./MapFrame";
import { doorOf, type Place, type PlaceKind } from "./Places";
import type { Point } from "./Polyline";

/**
 * Size of every building picture. `foot` is the distance from the picture's lower edge up to the building's lower edge.
 */
export const BUILDING_PICTURE = { width: 380, height: 400, foot: 60 };

/** Distance from the building's lower edge down to the middle of its name plate, in design units. */
const NAME_DROP = 42;

/** Height of the board on a locked building, above the building's lower edge, in design units. */
const ON_ROOF = 112;
/** Height of the board on a locked cave or on the locked arena, in design units. Other buildings use `ON_ROOF`. */
const LOCK_HEIGHT: Partial<Record<PlaceKind, number>> = { cave: 52, arena: 170 };

const above = ([x, y]: Point, height: number): Point => [x, Math.round(y + height)];

const add = ([x, y]: Point, [right, up]: Point): Point => [x + right, y + up];

/** Returns a building's positions and asset paths for the building table. `door` is not a column of this table. */
export function columnsOf(place: Place) {
	const { foot, kind, picture } = place;
	const onMap = kind !== "gate" && kind !== "arena";
	const isCave = kind === "cave";
	const middle = above(foot, (BUILDING_PICTURE.height / 2 - BUILDING_PICTURE.foot) * PICTURE_SCALE);
	return {
		icon: kind === "gate" ? "" : `Images/Map/Build/${picture}`,
		icon_effect: onMap ? `Images/Map/Glow/${picture}` : "",
		icon_in_building: kind === "gate" ? "" : `Images/Map/Build/${picture}`,
		icon_text_name: onMap ? `Images/Map/Name/${picture}` : "",
		spine_path: ANIMATIONS[picture]?.skeleton ?? "",
		scene_picture: isCave ? `Images/Map/Scene/${picture}` : "",
		lock_door_icon_name: isCave ? LOCK_STATE[picture] : "normal",
		lock_build_icon: isCave ? LOCK_STATE[picture] : "normal",
		icon_pos: onMap ? middle : [],
		name_pos: onMap ? above(foot, -NAME_DROP) : [],
		coin_pos: [0, 80],
		sign_pos: above(foot, LOCK_HEIGHT[kind] ?? ON_ROOF),
		spine_pos: onMap ? add(foot, ANIMATIONS[picture]?.place ?? [0, 98]) : [],
		lock_door_pos: isCave ? above(foot, 30) : [],
		door: doorOf(place),
	};
}

/**
 * Animations on buildings, by the building's picture name. `place` is relative to the middle of the building's lower
 * edge.
 */
const ANIMATIONS: Record<string, { skeleton: string; place: Point }> = {
	smithy: { skeleton: "Games/Map/smoke", place: [61, 164] },
	alchemy: { skeleton: "Games/Map/magic", place: [76, 44] },
	flame_cave: { skeleton: "Games/Map/embers", place: [0, 176] },
	statue: { skeleton: "Games/Map/sparks", place: [0, 84] },
	antique: { skeleton: "Games/Map/sparks", place: [0, 96] },
	trader: { skeleton: "Games/Map/sparks", place: [0, 70] },
};

/** Names of the pictures that a locked cave shows, by the cave's picture name. */
const LOCK_STATE: Record<string, string> = {
	dragon_cave: "plg1",
	turtle_cave: "xwt1",
	flame_cave: "lys1",
	bird_cave: "zqt1",
};
