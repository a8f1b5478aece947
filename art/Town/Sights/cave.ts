import { area, darker, lighter, line, linear, mix, place, radial, shaded } from "../../Kit";
import { building, roundSign } from "../Parts";

export interface CavePlan {
	colour: string;
	/** Colour of the rocks. The drawing mixes it with `colour`. Default: lilac. */
	rock?: string;
	/** Draws the picture on the round sign above the entrance. */
	sign: () => string;
	/** Draws the decorations behind the hill. */
	behind?: () => string;
	inFront?: () => string;
}

/** Draws the hill of an open cave. 0,0 is the middle of the entrance, on the ground. */
export const cave = (plan: CavePlan) => hill(plan, plan.colour, glowingMouth(plan.colour));

/** Draws the hill of a locked cave, with a stone slab in the entrance. */
export const lockedCave = (plan: CavePlan) => hill(plan, mix(plan.colour, "#a9a0c0", 0.45), slab(plan.colour));

function hill({ sign, behind, inFront, ...plan }: CavePlan, colour: string, mouth: string): string {
	const rock = mix(plan.rock ?? "#a9a0c0", colour, 0.42);
	return building(
		236,
		behind?.() ?? "",
		boulders(rock),
		LIGHT,
		cracks(rock),
		area("M-46 4V-30Q-42 -76 0 -78Q42 -76 46 -30V4Z", shaded(colour, 0.4)),
		mouth,
		crystal(colour, { x: -64 }) + crystal(colour, { x: 70, scale: 0.9 }) + crystal(colour, { x: -84, scale: 0.7 }),
		inFront?.() ?? "",
		roundSign({ y: -104, radius: 24 }, sign()),
		MOSS,
	);
}

function boulders(rock: string): string {
	const boulder = (path: string, shade: number) =>
		area(path, linear(lighter(rock, 0.4 - shade), darker(rock, 0.28 + shade)));
	return (
		boulder("M-112 4Q-124 -40 -92 -64Q-96 -104 -66 -96Q-44 -70 -40 0Z", 0.05) +
		boulder("M112 4Q122 -36 92 -58Q92 -96 62 -92Q44 -60 40 0Z", 0.1) +
		boulder("M-74 4Q-84 -74 -52 -104Q-36 -150 -6 -136Q24 -156 42 -116Q84 -84 74 4Z", 0)
	);
}

const LIGHT = area(
	`M-60 -50Q-58 -100 -38 -112Q-26 -142 -6 -130Q-22 -110 -26 -90Q-48 -76 -60 -50Z
	M-100 -30Q-100 -56 -84 -62Q-82 -88 -70 -88Q-72 -60 -84 -50ZM86 -56Q84 -84 66 -84Q74 -66 74 -50Z`,
	"#fff",
	0.3,
);

const cracks = (rock: string) =>
	line("M20 -130q-2 14 12 20M58 -80q-10 4 -8 16M-98 -20q10 -4 16 6M96 -26q-10 0 -14 8", darker(rock, 0.5), 3.5, 0.6);

const MOUTH = "M-36 4V-28Q-32 -64 0 -66Q32 -64 36 -28V4Z";

function glowingMouth(colour: string): string {
	const depth = radial(lighter(colour, 0.25), "#2a1840", { x: 0.5, y: 1, radius: 0.85 });
	const eyes = area("M-20 -34l14 5q-2 8 -8 7t-6 -12ZM20 -34l-14 5q2 8 8 7t6 -12Z", "#ffe96b");
	return area(MOUTH, depth) + eyes;
}

function slab(colour: string): string {
	const stone = linear("#cfc8d8", "#8f87a3");
	const rim = line("M-25 0V-27Q-22 -53 0 -55Q22 -53 25 -27V0", mix(colour, "#8f87a3", 0.35), 3.5);
	return area(MOUTH, stone) + rim;
}

export function crystal(colour: string, { x = 0, y = 4, scale = 1 }): string {
	const stone = area("M-9 0L-6 -24L0 -34L7 -22L10 0Z", linear(lighter(colour, 0.7), colour));
	return place(stone + line("M0 -32V-1", "#fff", 2, 0.6), { x, y, scale });
}

const MOSS = area(
	`M-120 8q6 -20 14 0q4 -16 12 0ZM88 8q6 -20 14 0q4 -16 12 0Z
	M-95 -72Q-92 -100 -68 -97Q-56 -90 -58 -80Q-66 -86 -70 -76Q-78 -86 -82 -70Q-88 -80 -95 -72Z`,
	"#5dbb57",
);
