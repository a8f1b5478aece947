/*
 * Draws the antique shop as two storeys, stacked from the ground up.
 */
import { icon, PALETTE } from "../../Kit";
import { building, door, iconSign, lantern, latticeWindow, roof, steps, wall } from "../Parts";

/** Draws the antique shop. 0,0 is the middle of the front wall's lower edge. */
export function antique(): string {
	const jade = "#3f9f86";
	// The upper wall ends at -130 + 28 = -102, 6 units past the lower roof's `y` of -108. It must
	// follow that roof to stand in front of its ridge. The lower roof has no knob because the
	// upper storey stands there.
	return building(
		204,
		wall({ y: -68, width: 140, height: 68, colour: "#fbeccb", posts: jade }),
		latticeWindow({ x: -46, y: -30, width: 30 }),
		latticeWindow({ x: 46, y: -30, width: 30 }),
		door({ width: 38, height: 44, colour: jade }),
		steps({ width: 58 }),
		roof({ y: -108, ridge: 96, width: 190, height: 42, colour: PALETTE.gold, rows: 11, knob: false }),
		wall({ y: -130, width: 84, height: 28, posts: jade }),
		roof({ y: -172, ridge: 52, width: 126, height: 44, colour: PALETTE.gold, rows: 8 }),
		iconSign("amphora", { y: -116, radius: 18 }),
		lantern({ x: -68, y: -58, scale: 0.9 }),
		lantern({ x: 68, y: -58, scale: 0.9 }),
		icon("amphora", { x: -82, y: -12, size: 38, outline: 0 }),
		icon("teapot", { x: 80, y: -7, size: 28, outline: 0 }),
	);
}
