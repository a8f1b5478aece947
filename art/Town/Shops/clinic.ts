/*
 * Draws the clinic with its entrance slightly right of the middle.
 */
import { icon, PALETTE } from "../../Kit";
import { banner, building, door, iconSign, latticeWindow, roof, steps, wall } from "../Parts";

/** Draws the clinic. 0,0 is the middle of the front wall's lower edge. */
export function clinic(): string {
	// Door, steps and sign share x = 4, so move them together. The right window is narrower than
	// the default, and the smaller plant comes last to stand in front.
	return building(
		188,
		wall({ y: -66, width: 130, height: 66 }),
		latticeWindow({ x: -40, y: -28 }),
		latticeWindow({ x: 46, y: -28, width: 22 }),
		door({ x: 4, width: 36, colour: "#6fae7a" }),
		steps({ x: 4 }),
		roof({ y: -124, ridge: 74, width: 176, height: 62, colour: PALETTE.green }),
		iconSign("herb", { x: 4, y: -79, radius: 18 }),
		banner({ x: -92, y: -86, colour: PALETTE.green, word: "医" }),
		icon("potted-plant", { x: 78, y: -10, size: 36, outline: 0 }),
		icon("potted-plant", { x: 54, y: -4, size: 26, outline: 0 }),
	);
}
