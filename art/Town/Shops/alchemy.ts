/*
 * Draws the alchemy room from back to front, with a gourd on the roof in place of the usual knob.
 */
import { area, dot, line, PALETTE, shadedRound } from "../../Kit";
import { building, cauldron, door, iconSign, lantern, latticeWindow, roof, steps, wall } from "../Parts";

/** Draws the alchemy room. 0,0 is the middle of the front wall's lower edge. */
export function alchemy(): string {
	// The gourd comes before the roof, which starts at -142 and so covers the gourd's lowest part,
	// down to -138. The roof's `y` and `height` add up to -70, just past the wall's top at -72.
	return building(
		192,
		wall({ y: -72, width: 128, height: 72, colour: "#f2e4ff" }),
		latticeWindow({ x: -40, y: -30, width: 24, height: 26 }),
		latticeWindow({ x: 40, y: -30, width: 24, height: 26 }),
		door({ width: 32, height: 44, colour: PALETTE.purple }),
		steps({ width: 46 }),
		gourd(),
		roof({ y: -142, ridge: 50, width: 172, height: 72, colour: PALETTE.purple, knob: false }),
		iconSign("crystal-ball", { y: -86, radius: 19 }),
		lantern({ x: -64, y: -62, scale: 0.9 }),
		lantern({ x: 64, y: -62, scale: 0.9 }),
		cauldron({ x: 72, y: 5 }),
	);
}

function gourd(): string {
	const stalk = line("M0 -178q2 -8 9 -9", PALETTE.green, 4);
	const leaf = area("M5 -183q10 -8 16 0q-8 6 -16 0Z", PALETTE.green);
	return stalk + leaf + dot(0, -168, 9, shadedRound(PALETTE.orange)) + dot(0, -152, 14, shadedRound(PALETTE.orange));
}
