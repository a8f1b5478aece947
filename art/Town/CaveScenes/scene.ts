/*
 * Paints a cave as layers of SVG markup, from back to front: wall with light rays, long hanging
 * stones, far decorations, shorter hanging stones, ground, crystals, near decorations, and a dark
 * frame. `caveScene` mixes one rock colour and hands it to the layers, so they match. Scattered
 * shapes take their numbers from `random` with fixed seeds; adding or reordering a `chance()` call
 * changes the shapes that follow.
 */
import { area, darker, each, lighter, line, linear, mix, oval, place, radial, random, times } from "../../Kit";
import { define } from "../../Kit/definitions";
import { crystal } from "../Sights/cave";

/**
 * Size of the picture behind the monsters in a cave's window. The monsters walk on the light ground in the lower part.
 */
export const SCENE_SIZE: [width: number, height: number] = [720, 460];

const [WIDTH, HEIGHT] = SCENE_SIZE;
const MIDDLE = WIDTH / 2;
/**
 * Height around which the ground's edge curves: 326 at the sides and 296 in the middle.
 */
const GROUND = 300;

export interface ScenePlan {
	colour: string;
	rock?: string;
	/** Draws the decorations of this cave: `far` in the background, `near` on the ground. */
	far: () => string;
	near: () => string;
}

/**
 * `rock` stays inside `plan`, because the name is used for the mixed colour. The order of the
 * layers matters: `far` must come before the ground that covers its base, and `near` after it.
 */
export function caveScene({ colour, far, near, ...plan }: ScenePlan): string {
	const rock = mix(plan.rock ?? "#5a4a78", colour, 0.3);
	return (
		backWall(colour, rock) +
		rocks(rock, { seed: 3, depth: 130, shade: 0.05 }) +
		far() +
		rocks(rock, { seed: 9, depth: 72, shade: 0.3 }) +
		ground(colour, rock) +
		each([-1, 1], (side) => crystals(colour, side)) +
		near() +
		frame(rock)
	);
}

function backWall(colour: string, rock: string): string {
	const wall = `<rect width="${WIDTH}" height="${HEIGHT}" fill="${radial(lighter(colour, 0.55), darker(rock, 0.35), { x: 0.5, y: 0.45, radius: 0.62 })}"/>`;
	// The rays lean towards each other as they fall. The first goes from x 190-224 at the top to
	// 206-280 at the bottom, the last from 518-552 to 430-504.
	const rays = times(5, (ray) => {
		const x = 190 + ray * 82;
		return area(`M${x} -10h34L${x + 90 - ray * 26} ${GROUND + 40}h-74Z`, "#fffbe0", 0.07);
	});
	return wall + rays;
}

interface Hanging {
	seed: number;
	/** Average length of the stones. */
	depth: number;
	/**
	 * Darkens both ends of the gradient. From 0.05 to 0.3, the darkening rises from 0.37 to 0.47
	 * and the share of white falls from 0.155 to 0.03.
	 */
	shade: number;
}

/** Draws stones that hang from the roof of the cave. */
function rocks(rock: string, { seed, depth, shade }: Hanging): string {
	const chance = random(seed);
	const paint = linear(darker(rock, 0.35 + shade * 0.4), mix(rock, "#ffffff", 0.18 - shade * 0.5));
	return times(13, (i) => {
		// Neighbours are less than 76 apart and each stone is 80 wide, so the roof shows no gaps.
		const x = i * 60 - 10 + chance() * 16;
		// Stones grow longer towards the sides, by up to about 0.7 of `depth`, which keeps the
		// middle open.
		const reach = (0.35 + chance() * 0.5 + (Math.abs(x - MIDDLE) / MIDDLE) * 0.7) * depth;
		return area(
			`M${x - 40} -4H${x + 40}Q${x + 12} ${reach * 0.5} ${x} ${reach}Q${x - 14} ${reach * 0.5} ${x - 40} -4Z`,
			paint,
		);
	});
}

function ground(colour: string, rock: string): string {
	const soil = mix("#f0d6a4", colour, 0.14);
	const chance = random(17);
	// The curve reaches just halfway to its control point: with 326 at the ends and 266 as
	// control, the top is at 296.
	const edge = `M0 ${GROUND + 26}Q${MIDDLE} ${GROUND - 34} ${WIDTH} ${GROUND + 26}V${HEIGHT}H0Z`;
	const pebbles = times(34, () => {
		// The size is drawn before the position, so this order is part of the pattern. The highest
		// pebble centre is y 334 and the largest vertical radius 7, which keeps pebbles below the
		// ground's edge.
		const spot: [number, number] = [6 + chance() * 12, 3 + chance() * 4];
		return oval(
			chance() * WIDTH,
			GROUND + 34 + chance() * 120,
			spot,
			chance() < 0.5 ? lighter(soil, 0.5) : darker(soil, 0.18),
		);
	});
	return (
		place(area(edge, darker(rock, 0.4)), { y: -9 }) +
		area(edge, linear(lighter(soil, 0.35), darker(soil, 0.3))) +
		pebbles
	);
}

function crystals(colour: string, side: number): string {
	// `side` flips both offset and turn: 318 with turn 12 gives x 42 and turn -12 on the left, x
	// 678 and turn 12 on the right.
	const at = (x: number, y: number, scale: number, turn: number) =>
		place(crystal(colour, { y: 0 }), { x: MIDDLE + side * x, y, scale, turn: side * turn });
	return at(318, 340, 2.6, 12) + at(282, 336, 1.8, -6) + at(342, 356, 1.7, 24) + at(300, 352, 1.2, 14);
}

/** Draws dark boulders in the two lower corners, and a soft shadow along the edges of the scene. */
function frame(rock: string): string {
	// The path is written for a height of 460, so it must change along with `SCENE_SIZE`.
	const corner = area("M0 460V372Q34 366 52 396Q92 398 104 430Q130 436 136 460Z", linear(rock, darker(rock, 0.5)));
	const boulders = corner + line("M8 384Q28 380 42 402M60 410Q84 410 94 432", lighter(rock, 0.4), 4, 0.5);
	return boulders + place(boulders, { x: WIDTH, mirrored: true }) + shadeAtTheEdges();
}

function shadeAtTheEdges(): string {
	// The shade starts at 0.55 of the radius 0.75, about 0.41 of the width from the middle. It is
	// therefore faint at the middle of a side and strongest in the corners.
	const shade = define(
		(
			id,
		) => `<radialGradient id="${id}" cx=".5" cy=".5" r=".75"><stop offset=".55" stop-color="#2a1840" stop-opacity="0"/>
			<stop offset="1" stop-color="#2a1840" stop-opacity=".5"/></radialGradient>`,
	);
	return `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#${shade})"/>`;
}
