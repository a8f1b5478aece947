/*
 * Draws the surroundings of a building in five kinds of meadow, each as one string of SVG. Later
 * things cover earlier ones, so among overlapping plants the one that stands lower in the picture
 * comes later. No thing has its position between x 150 and x 452, which keeps the middle open. The
 * helpers at the end are constants, so a scene can be drawn only after this module has loaded.
 */
import { each, icon, outlined, oval, place, shadow } from "../Kit";
import { birdNest, fireBowl, mossyStone, mushroom, pearl } from "./CaveScenes/decorations";
import { blossomTree, flowerBush, leafTree, pine } from "./Scenery";
import { cloud } from "./Scenery/clouds";

/**
 * Draws the plants and clouds of the meadow `normal`. The middle of every meadow stays free, because the game shows a
 * building there.
 */
export const garden = () =>
	place(cloud(), { x: 96, y: 44, scale: 0.62 }) +
	place(cloud(), { x: 520, y: 62, scale: 0.78 }) +
	placeOnGround(pine(), 66, 192, 0.66) +
	placeOnGround(leafTree(), 118, 206, 0.74) +
	placeOnGround(blossomTree(), 520, 200, 0.78) +
	placeOnGround(pine(), 572, 208, 0.7) +
	placeOnGround(flowerBush(), 452, 226, 0.8) +
	placeOnGround(flowerBush(), 30, 230, 0.7);

/**
 * The smaller, darker oval lies on the pale one and is 4 units further right, so the pale edge is
 * wider on the left.
 */
export const beach = () =>
	oval(560, 226, [96, 20], "#bff3f0") +
	oval(564, 226, [78, 14], "#7fdbe2") +
	place(outlined(mossyStone(), 1.8), { x: 62, y: 206, scale: 1.1 }) +
	place(outlined(mossyStone(), 1.8), { x: 578, y: 198, scale: 0.9 }) +
	icon("spiral-shell", { x: 128, y: 208, size: 44 }) +
	place(pearl(), { x: 40, y: 226, scale: 0.8 }) +
	place(pearl(), { x: 478, y: 218, scale: 0.7 });

export const forest = () =>
	placeOnGround(pine(), 40, 196, 0.8) +
	placeOnGround(pine(), 84, 206, 0.66) +
	placeOnGround(pine(), 580, 204, 0.84) +
	place(mushroom("#ee6a52"), { x: 128, y: 222, scale: 1.1 }) +
	place(mushroom("#f0a83c"), { x: 30, y: 234, scale: 0.8 }) +
	place(mushroom("#8f7be0"), { x: 522, y: 222, scale: 1.2 }) +
	place(mushroom("#ee6a52"), { x: 486, y: 232, scale: 0.7 });

export const embers = () =>
	place(fireBowl(), { x: 86, y: 218, scale: 1.1 }) +
	place(fireBowl(), { x: 540, y: 218, scale: 1.1 }) +
	drifting("fire", 30);

export const nests = () =>
	placeOnGround(blossomTree(), 572, 198, 0.8) +
	place(birdNest(), { x: 84, y: 214, scale: 0.95 }) +
	place(birdNest(), { x: 506, y: 226, scale: 0.7, mirrored: true }) +
	drifting("feather", 38);

/** Draws four copies of an icon in the air. */
const drifting = (name: string, size: number) =>
	each(
		[
			[70, 60, -20],
			[150, 104, 26],
			[470, 52, 14],
			[556, 96, -34],
		],
		([x, y, turn]) => place(icon(name, { size, outline: 0 }), { x, y, turn }),
	);

/**
 * The shadow comes first, so the thing stands on it. Both are scaled together: at a scale of 0.5,
 * the shadow's radii of 34 and 8 become 17 and 4.
 */
const placeOnGround = (thing: string, x: number, y: number, scale: number) =>
	place(shadow({ rx: 34, ry: 8 }) + thing, { x, y, scale });
