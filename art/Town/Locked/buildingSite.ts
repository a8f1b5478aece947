/*
 * Builds the site from strings of SVG that are painted in the order of the arguments to
 * `building`. The floor therefore comes first, the frame stands on it, and the fence comes last so
 * that it passes in front of the sack and the crate.
 */
import { area, lighter, line, oval, PALETTE, shaded, times } from "../../Kit";
import { building, crate, pillar, sack } from "../Parts";

/** Draws an unfinished building. 0,0 is the middle of its shadow. */
export function buildingSite(): string {
	return building(
		204,
		floor(),
		frame(),
		planks(),
		sack({ x: -66, y: 2, filling: "#e6cf9a" }),
		crate({ x: 70, y: 3 }),
		fence(),
	);
}

function floor(): string {
	const slab =
		area("M-78 -8L-64 -34H64L78 -8Z", shaded("#d8cfd6", 0.25)) + area("M-78 -8H78V2H-78Z", shaded(PALETTE.stone));
	return slab + line("M-40 -34L-48 -8M0 -34V-8M40 -34L48 -8M-71 -20H71", "#a49db4", 1.8, 0.6);
}

function frame(): string {
	// The posts reach from -14 up to -86. The beam at -84 is 8 thick and is painted later, so it
	// covers their upper ends.
	const post = (x: number) => pillar({ x, y: -14, height: 72, width: 9, colour: PALETTE.wood });
	const beams =
		line("M-58 -84H58M-58 -84L0 -112L58 -84", lighter(PALETTE.wood, 0.1), 8) +
		line("M-54 -46L-22 -80M54 -46L22 -80", PALETTE.wood, 5);
	const cloth =
		area("M-56 -82H-14V-36Q-24 -28 -36 -36Q-46 -28 -56 -36Z", shaded("#f4ead2")) +
		line("M-42 -78V-42M-28 -78V-42", "#dcc8a0", 2.2);
	return post(-54) + post(0) + post(54) + beams + cloth;
}

/**
 * Each plank lies 7 units higher, which is its own height, and 3 further right: the upper edges
 * are at -16, -23 and -30, without gaps.
 */
const planks = () =>
	times(
		3,
		(plank) =>
			`<rect x="${6 + plank * 3}" y="${-16 - plank * 7}" width="46" height="7" rx="2" fill="${shaded(PALETTE.wood, 0.35)}"/>`,
	) + oval(30, -30, [2, 1.5], PALETTE.darkWood);

function fence(): string {
	// Nine posts at steps of 22 run from -88 to 88, symmetric around 0.
	const posts = times(9, (post) => pillar({ x: -88 + post * 22, y: 12, height: 22, width: 6, colour: PALETTE.wood }));
	return line("M-90 -2H90M-90 6H90", lighter(PALETTE.wood, 0.2), 3.6) + posts;
}
