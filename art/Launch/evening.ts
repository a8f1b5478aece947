/*
 * Builds the launch background as one SVG string by joining layers from back to front, so that
 * later layers cover earlier ones. The lower edge is y 0 and heights are negative, down to TOP.
 * Inside the town the order matters too: buildings, trees and bushes come before the violet haze
 * and are tinted by it, while the road, gate and street lights come after it and keep their full
 * colour.
 */
import { area, dot, each, halo, linear, oval, place, radial, random, times } from "../Kit";
import { define } from "../Kit/definitions";
import { blossomTree, flowerBush, gate, lanternPost, leafTree, pine, roseBush } from "../Town/Scenery";
import { alchemy, smithy, tavern } from "../Town/Shops";
import { skyLantern } from "./skyLantern";

/** Half the width of the picture. Most phones show only the middle 750 units. */
const SIDE = 505;
const TOP = -1640;

/** Draws the town at nightfall. 0,0 is the middle of the lower edge. */
export function evening(): string {
	return sky() + stars() + moon() + hills() + lanterns() + town();
}

function sky(): string {
	// Each entry is a colour and its offset, split at the space. The last stop lies at .8 of the
	// 1640 units, about y -328, and its colour continues from there to the lower edge.
	const colours = ["#2a2a6c 0", "#6a4aa8 .38", "#d9709c .62", "#ffb27a .8"];
	const stops = each(
		colours.map((stop) => stop.split(" ")),
		([colour, at]) => `<stop offset="${at}" stop-color="${colour}"/>`,
	);
	const paint = define((id) => `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient>`);
	return `<rect x="${-SIDE}" y="${TOP}" width="${2 * SIDE}" height="${-TOP}" fill="url(#${paint})"/>`;
}

function stars(): string {
	const chance = random(11);
	return times(60, () => {
		// With chance() between 0 and 1, x spans the full width, y runs from -1640 to -1020 and
		// the radius from 0.8 to 2.7. The opacity takes a fourth value, so adding a call here
		// changes all later stars.
		const [x, y, size] = [(chance() * 2 - 1) * SIDE, TOP + chance() * 620, 0.8 + chance() * 1.9];
		return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${size.toFixed(1)}" fill="#fff6d8" opacity="${(0.4 + chance() * 0.5).toFixed(2)}"/>`;
	});
}

/** Draws the moon. The moon is low, so that the game's name does not cover it. */
function moon(): string {
	const rings = `<circle r="150" fill="#fff0c4" opacity=".1"/><circle r="108" fill="#fff0c4" opacity=".16"/>`;
	return place(rings + dot(0, 0, 60, radial("#fffdf0", "#ffe2a0")), { x: -168, y: -862 });
}

function hills(): string {
	return (
		area("M-510 -640Q-350 -800 -190 -700Q-60 -860 90 -720Q260 -830 510 -640V0H-510Z", linear("#a5649c", "#7c4c90")) +
		area("M-510 -540Q-320 -650 -120 -560Q80 -660 250 -560Q380 -620 510 -560V0H-510Z", linear("#6d4a8e", "#4b3b78")) +
		area("M-510 -420Q-220 -520 0 -470Q240 -520 510 -420V0H-510Z", linear("#6f9a78", "#4c8274"))
	);
}

/** Draws paper lanterns in the sky, with a gap for the game's name. */
function lanterns(): string {
	const places = [
		[40, -884, 0.5],
		[168, -862, 0.66],
		[292, -900, 0.42],
		[-250, -1440, 0.5],
		[20, -1390, 0.42],
		[210, -1500, 0.55],
		[-90, -1570, 0.4],
	];
	return each(places, ([x, y, scale]) => place(skyLantern(), { x, y, scale }));
}

function town(): string {
	// Sorted from the highest foot (-520) to the lowest (-345), so that nearer things overlap the
	// ones behind them.
	const behind =
		place(smithy(), { x: -6, y: -520, scale: 1.15 }) +
		place(pine(), { x: -150, y: -500, scale: 1.5 }) +
		place(blossomTree(), { x: 150, y: -490, scale: 1.6 }) +
		place(tavern(), { x: -262, y: -405, scale: 1.5 }) +
		place(alchemy(), { x: 268, y: -405, scale: 1.5 }) +
		place(blossomTree(), { x: -428, y: -350, scale: 1.9 }) +
		place(leafTree(), { x: 436, y: -345, scale: 1.9 });
	return behind + roadsideBushes() + dusk() + road() + place(gate(), { y: -262, scale: 2.5 }) + streetLights();
}

/** Draws a violet evening haze, and warm light around the buildings. */
function dusk(): string {
	// The end colour's alpha, hex 52, is 82/255 or about 0.32, which equals the opacity of the
	// lower rectangle. Change both together, or the haze shows a step at y -430, where the
	// rectangles meet.
	const upper = `<rect x="${-SIDE}" y="-860" width="${2 * SIDE}" height="430" fill="${linear("#4a2f8600", "#4a2f8652")}"/>`;
	const lower = `<rect x="${-SIDE}" y="-430" width="${2 * SIDE}" height="430" fill="#4a2f86" opacity=".32"/>`;
	return upper + lower + each([-262, 0, 268], (x) => oval(x, -462, [160, 120], halo("#ffc65a")));
}

/** Draws the road from the lower edge to the gate. */
function road(): string {
	const edge = area("M-250 10Q-150 -170 -92 -300H92Q150 -170 250 10Z", "#5a4468");
	const path = area("M-226 10Q-132 -170 -80 -300H80Q132 -170 226 10Z", linear("#e9b07c", "#8d6a86"));
	const chance = random(5);
	const stones = times(26, () => {
		// Stones grow and spread towards the viewer: from y -285 to -10, reach rises from 72.3 to
		// about 188 and size from about 7.7 to 20. This keeps them inside the path, which widens
		// in the same direction.
		const y = -285 + chance() * 275;
		const reach = 66 + (y + 300) * 0.42;
		const size = 7 + (y + 300) * 0.045;
		return oval(round((chance() * 2 - 1) * reach), round(y), [round(size), round(size * 0.45)], "#c78f78");
	});
	// The opacity is on the group, so overlapping stones do not add up to a stronger colour.
	return `${edge}${path}<g opacity=".5">${stones}</g>`;
}

function roadsideBushes(): string {
	const bushes =
		place(flowerBush(), { x: -357, y: -70, scale: 2 }) +
		place(roseBush(), { x: -420, y: -150, scale: 1.7 }) +
		place(flowerBush(), { x: -250, y: -215, scale: 1.1 });
	return bushes + place(bushes, { mirrored: true });
}

function streetLights(): string {
	const light = place(lanternPost(), { x: -262, y: -110, scale: 1.9 });
	return light + place(light, { mirrored: true });
}

function round(value: number): number {
	return Math.round(value * 10) / 10;
}
