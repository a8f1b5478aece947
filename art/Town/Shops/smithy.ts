/*
 * Draws the smithy with a fire burning in its open front.
 */
import { icon, oval, PALETTE } from "../../Kit";
import { anvil, barrel, building, chimney, iconSign, latticeWindow, openFront, roof, wall } from "../Parts";

/** Draws the smithy. 0,0 is the middle of the front wall's lower edge. */
export function smithy(): string {
	// The chimney comes first so that wall and roof stand in front of it. Opening, glow and fire
	// share x = -26 and must keep this order and move together.
	return building(
		208,
		chimney({ x: 58, y: -90, height: 62 }),
		wall({ y: -68, width: 148, height: 68, colour: "#e9d6c4" }),
		openFront({ x: -26, width: 62, height: 50 }),
		oval(-26, -10, [24, 11], "#ffb13d"),
		icon("fire", { x: -26, y: -22, size: 36, outline: 0 }),
		latticeWindow({ x: 46, y: -26, width: 28, height: 26 }),
		roof({ y: -132, ridge: 78, width: 192, height: 66, colour: PALETTE.navy, rows: 10 }),
		iconSign("hammer-and-pick", { y: -82, radius: 20 }),
		anvil({ x: 48, y: 9 }),
		barrel({ x: -82, y: 6 }),
	);
}
