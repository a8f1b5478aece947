/*
 * Draws the decorations of the caves as SVG markup. Some functions work in scene coordinates and
 * serve as `far` or `near` in a scene plan; they place single objects, which are drawn around
 * their own 0,0. The far ones end near y 300, where the ground, painted after them, covers their
 * lower edges. The near ones stand at about y 376 to 398, on top of the ground.
 */
import {
	area,
	dot,
	each,
	glyph,
	icon,
	line,
	linear,
	outlined,
	oval,
	PALETTE,
	place,
	shaded,
	shadedRound,
	shadow,
	times,
} from "../../Kit";

/** Position and scale of a decoration in the cave scene. 0,0 is the upper left corner of the scene. */
type Spot = [x: number, y: number, scale: number];

/** Draws two waterfalls. 0,0 is the upper left corner of the cave scene. */
export function waterfall(): string {
	// The stream widens by 16 on both sides, so the lower edge runs back by width + 32 to close
	// the shape. `fall(196, 34)` spans x 196 to 230 at the top and 180 to 246 at y 282. The start
	// at y -4 keeps the upper edge out of the picture.
	const fall = (x: number, width: number) =>
		area(`M${x} -4h${width}q8 154 16 286h${-width - 32}q8 -132 16 -286Z`, linear("#e6fffb", "#5fd0d8"), 0.75) +
		line(`M${x + width * 0.3} 40V276M${x + width * 0.7} 60V280`, "#fff", 4, 0.6);
	// The pools come after the streams and cover their lower ends. Their x values are close to the
	// middle of each stream, so move both together.
	return fall(196, 34) + fall(480, 26) + oval(212, 292, [56, 14], "#bff3f0") + oval(492, 290, [46, 12], "#bff3f0");
}

export function pearls(): string {
	// The spots stay near the left and right sides, which leaves the middle of the ground free for
	// the monsters.
	const spots: Spot[] = [
		[92, 376, 1],
		[132, 392, 0.7],
		[598, 380, 0.9],
		[640, 396, 1.1],
	];
	return each(spots, ([x, y, scale]) => place(pearl(), { x, y, scale }));
}

export const pearl = () => shadow({ y: 16, rx: 20, ry: 5 }) + glyph("pearl", { size: 40, colour: "#d6f5ff" });

export function wetStones(): string {
	// The inner stones sit at y 276 and the outer ones at 288, in line with the ground's edge,
	// which is higher in the middle.
	const stones: Spot[] = [
		[150, 288, 1.3],
		[250, 276, 0.8],
		[478, 276, 0.9],
		[580, 288, 1.4],
	];
	return each(stones, ([x, y, scale]) => place(mossyStone(), { x, y, scale }));
}

export const mossyStone = () =>
	area("M-44 6Q-46 -30 -10 -32Q34 -38 42 6Z", shaded("#7f9a86")) +
	area("M-34 -14Q-24 -34 -4 -33Q26 -36 36 -10Q20 -22 8 -12Q-8 -24 -34 -14Z", "#6fc25a");

export function mushrooms(): string {
	const spots: [Spot, string][] = [
		[[96, 380, 1.2], "#ee6a52"],
		[[130, 394, 0.8], "#f0a83c"],
		[[606, 384, 1], "#8f7be0"],
		[[642, 398, 1.3], "#ee6a52"],
	];
	return each(spots, ([[x, y, scale], colour]) => place(mushroom(colour), { x, y, scale }));
}

/**
 * The foot of the stem is at 0,0, so a larger scale grows the mushroom upwards from its spot. The
 * shadow stays outside `outlined` and gets no outline.
 */
export const mushroom = (colour: string) =>
	shadow({ rx: 18, ry: 5 }) +
	outlined(
		area("M-6 0Q-4 -18 -5 -24H5Q4 -18 6 0Z", shaded("#fff0d8")) +
			area("M-22 -20Q-20 -44 0 -44Q20 -44 22 -20Q0 -12 -22 -20Z", shaded(colour)) +
			dot(-9, -30, 4, "#fff") +
			dot(6, -35, 3, "#fff") +
			dot(12, -25, 2.6, "#fff"),
		1.8,
	);

export function lavaFalls(): string {
	// Works like the stream in `waterfall`, but widens by 14 on both sides: `fall(150, 30)` ends
	// at y 286 between x 136 and 194, around the pool's middle at 165.
	const fall = (x: number, width: number) =>
		area(`M${x} -4h${width}q6 154 14 290h${-width - 28}q8 -136 14 -290Z`, linear("#ffd95a", "#f2562e")) +
		line(`M${x + width * 0.35} 30V270M${x + width * 0.72} 60V276`, "#fff0a0", 4, 0.7);
	return fall(150, 30) + fall(536, 36) + oval(165, 296, [58, 14], "#ffb13d") + oval(554, 296, [66, 15], "#ffb13d");
}

/**
 * 112 and 608 add up to the scene's width of 720, so the bowls stand at equal distances from the
 * two sides.
 */
export const fireBowls = () => place(fireBowl(), { x: 112, y: 392 }) + place(fireBowl(), { x: 608, y: 392 });

/**
 * The flame is painted before the bowl, so the bowl hides its lower end. The icon has no outline
 * of its own, because the outline of 2 goes around flame and bowl together.
 */
export const fireBowl = () =>
	shadow({ rx: 30, ry: 7 }) +
	outlined(
		icon("fire", { y: -46, size: 52, outline: 0 }) +
			area("M-28 -30H28Q24 -6 8 -4V2H-8V-4Q-24 -6 -28 -30Z", shaded("#8d6a7c")) +
			line("M-28 -30H28", PALETTE.gold, 5),
		2,
	);

/**
 * Draws an opening to the evening sky, with feathers that float in the air. 0,0 is the upper left corner of the cave
 * scene.
 */
export function feathers(): string {
	// The opening's flat base at y 300 lies below the ground's edge there, so the ground hides it.
	const sky =
		area("M256 300Q244 112 360 92Q476 112 464 300Z", linear("#ffd9a0", "#ff9fb4")) +
		dot(360, 190, 38, "#fff3c4") +
		line("M286 246q34 -14 68 0t80 -4", "#fff", 7, 0.5);
	const drifting: [Spot, number][] = [
		[[214, 150, 1], -24],
		[[500, 130, 1.2], 30],
		[[560, 214, 0.8], -12],
		[[160, 230, 0.8], 40],
	];
	return (
		sky +
		each(drifting, ([[x, y, scale], turn]) => place(icon("feather", { size: 44, outline: 0 }), { x, y, scale, turn }))
	);
}

export const birdNests = () =>
	place(birdNest(), { x: 108, y: 388 }) + place(birdNest(), { x: 612, y: 392, scale: 0.9, mirrored: true });

export function birdNest(): string {
	// The remainders vary height, slope and colour without random numbers. Twig 4 starts at -10,1
	// and, being even, falls by 7 to 12,8 in the darker brown.
	const twigs = times(9, (twig) =>
		line(`M${-46 + twig * 9} ${-4 + (twig % 3) * 5}l22 ${twig % 2 ? -8 : 7}`, twig % 2 ? "#c98d4a" : "#8f5a34", 5),
	);
	// The eggs are painted before the nest and the twigs, which overlap their undersides.
	const eggs = oval(-16, -16, [13, 17], shadedRound("#ffd0dc")) + oval(14, -17, [13, 17], shadedRound("#ffe3a8"));
	return (
		shadow({ y: 8, rx: 54, ry: 10 }) +
		outlined(eggs + area("M-52 -8Q0 8 52 -8Q46 18 0 18Q-46 18 -52 -8Z", shaded("#b5783f")) + twigs, 2)
	);
}
