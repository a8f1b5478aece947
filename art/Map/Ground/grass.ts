/*
 * Draws the meadow in two separate steps, because other layers of the ground go between them. The
 * first fills the whole picture and adds blurred patches; the second scatters small plants,
 * keeping only the random spots that the free-ground test accepts. Spots are chosen in map
 * positions, with y upwards, and converted to picture positions just before drawing.
 */
import { each, linear, random, times } from "../../Kit";
import { define } from "../../Kit/definitions";
import { isFree } from "../FreeGround";
import { MAP, MAP_HEIGHT, toPicture } from "../MapFrame";
import type { Point } from "../Polyline";

/** Draws a green meadow with soft patches of light and shade. */
export function grass(): string {
	const chance = random(11);
	const blur = define(
		(id) =>
			`<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="16"/></filter>`,
	);
	const patches = times(150, () => {
		const [x, y] = [chance() * MAP.width, chance() * MAP_HEIGHT];
		const [rx, ry] = [50 + chance() * 80, 22 + chance() * 34];
		const colour = chance() < 0.55 ? "#d6f08a" : "#6db94f";
		return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${colour}" opacity="${0.2 + chance() * 0.22}"/>`;
	});
	const meadow = `<rect width="${MAP.width}" height="${MAP_HEIGHT}" fill="${linear("#b6e272", "#86c957")}"/>`;
	// One filter on the whole group blurs all patches together, so they also melt into each other.
	return `${meadow}<g filter="url(#${blur})">${patches}</g>`;
}

/** Draws tufts of grass and flowers at random positions on free ground. */
export function tuftsAndFlowers(): string {
	const chance = random(23);
	// These are 900 attempts, not 900 plants, as the filter below drops occupied spots. Map y runs
	// from -560 to 1010, which leaves the top 230 units of the picture empty.
	const spots = Array.from(
		{ length: 900 },
		(): Point => [chance() * MAP.width, chance() * (MAP_HEIGHT - 230) - MAP.below],
	);
	return each(
		spots.filter((spot) => isFree(spot, 4)),
		(spot) => {
			const [x, y] = toPicture(spot);
			return chance() < 0.64 ? tuft(x, y, chance()) : flower(x, y, chance());
		},
	);
}

function tuft(x: number, y: number, shade: number): string {
	const blades = `M${x} ${y}q-5 -5 -6 -10M${x} ${y}q0 -7 1 -12M${x} ${y}q4 -5 7 -9`;
	return `<path d="${blades}" stroke="${shade < 0.5 ? "#5fae43" : "#e0f49a"}" stroke-width="2.6" stroke-linecap="round" fill="none" opacity=".85"/>`;
}

const PETALS = ["#fff", "#ffd84d", "#ff9ec0", "#c6a2ff"];

function flower(x: number, y: number, which: number): string {
	// The same value picks the colour and the size, so they are linked: 0.6 gives index 2, the
	// pink, and scale 0.94. It must stay below 1, or the index runs past the list.
	const colour = PETALS[Math.floor(which * PETALS.length)];
	const petals = times(5, (i) => `<circle cx="4.2" r="3.6" transform="rotate(${i * 72})" fill="${colour}"/>`);
	const stem = `<path d="M0 10V2" stroke="#4f9a3d" stroke-width="2.5"/>`;
	return `<g transform="translate(${x} ${y}) scale(${0.7 + which * 0.4})">${stem}${petals}<circle r="2.5" fill="#f59a2c"/></g>`;
}
