/*
 * Draws the tavern as two storeys, with the upper one standing on the lower roof.
 */
import { PALETTE } from "../../Kit";
import { banner, barrel, building, door, iconSign, lantern, latticeWindow, roof, steps, wall } from "../Parts";

/** Draws the tavern. 0,0 is the middle of the front wall's lower edge. */
export function tavern(): string {
	// The upper wall ends at -146 + 34 = -112, 6 units past the lower roof's `y` of -118, so it
	// must come after that roof. The barrel at y = 9 follows the one at 4 because it stands
	// nearer.
	return building(
		224,
		wall({ y: -70, width: 150, height: 70 }),
		latticeWindow({ x: -50, y: -32 }),
		latticeWindow({ x: 50, y: -32 }),
		door({}),
		steps({}),
		roof({ y: -118, ridge: 92, width: 196, height: 50, colour: PALETTE.red, rows: 11, knob: false }),
		wall({ y: -146, width: 92, height: 34 }),
		latticeWindow({ x: -26, y: -123, width: 20, height: 18 }),
		latticeWindow({ x: 26, y: -123, width: 20, height: 18 }),
		roof({ y: -194, ridge: 56, width: 138, height: 48, colour: PALETTE.red, rows: 8 }),
		iconSign("beer-mug", { y: -130, radius: 17 }),
		lantern({ x: -74, y: -60 }),
		lantern({ x: 74, y: -60 }),
		barrel({ x: -66, y: 4 }),
		barrel({ x: -40, y: 9 }),
		banner({ x: 84, y: -96, colour: PALETTE.red, word: "酒" }),
	);
}
