import { type Art, area, dot, each, outlined, type Picture, place } from "../Kit";

/** Path of the clip that plays when a monster is beaten: a puff of smoke with stars. */
const DIE = "Games/Role/Die/die";
const STEPS = [0.15, 0.35, 0.55, 0.72, 0.86, 0.96];
const SECONDS_PER_PICTURE = 0.09;

const paths = STEPS.map((_, index) => `${DIE}_${index + 1}`);

export default {
	group: "Monsters",
	pictures: Object.fromEntries(
		STEPS.map((share, index): [string, Picture] => [
			paths[index],
			{ size: [160, 160], origin: [80, 128], draw: () => drawPuff(share) },
		]),
	),
	clips: {
		[DIE]: {
			seconds: STEPS.length * SECONDS_PER_PICTURE,
			tracks: [
				{ path: "Figure", field: "picture", keys: paths.map((path, index) => [index * SECONDS_PER_PICTURE, path]) },
			],
		},
	},
} satisfies Art;

/** Draws the puff of smoke at one moment. `share` is the elapsed part of the animation, from 0 to 1. */
function drawPuff(share: number): string {
	const clouds = each([0, 1, 2, 3, 4, 5], (index) => {
		const angle = (index / 6) * 2 * Math.PI + 0.5;
		const distance = 10 + 34 * share;
		const radius = 20 * Math.sin(Math.PI * (0.25 + 0.72 * share)) + 2;
		return dot(distance * Math.cos(angle), distance * Math.sin(angle) * 0.8, radius, "#fff8ea");
	});
	const core = share < 0.6 ? dot(0, 0, 24 * (1 - share), "#ffffff") : "";
	const stars = each([-70, -15, 40], (turn) => {
		const distance = 22 + 44 * share;
		const angle = ((turn - 90) * Math.PI) / 180;
		return place(star(), {
			x: distance * Math.cos(angle),
			y: distance * Math.sin(angle),
			turn: turn * share * 2,
			scale: 1.3 - share * 0.7,
		});
	});
	return place(`<g opacity="${1 - share * share * 0.75}">${outlined(clouds + core, 2)}</g>${outlined(stars, 1.6)}`, {
		y: -38,
	});
}

function star(): string {
	return area("M0 -9L2.7 -3L9 -2.4L4.2 2.2L5.6 9L0 5.4L-5.6 9L-4.2 2.2L-9 -2.4L-2.7 -3Z", "#ffd34a");
}
