/*
 * Draws the stable, with two horses looking out over half doors.
 */
import { glyph, PALETTE, shaded } from "../../Kit";
import { banner, building, hayBale, openFront, pillar, roof, roundSign, wall } from "../Parts";
import { horse } from "./horse";

/** Draws the stable. 0,0 is the middle of the front wall's lower edge. */
export function stable(): string {
	// The path sets no fill, which works because each of its parts is a straight line and encloses
	// no area.
	const halfDoor = (x: number) =>
		`<rect x="${x - 27}" y="-20" width="54" height="20" rx="3" fill="${shaded(PALETTE.wood)}"/>
		<path d="M${x - 24} -3L${x + 24} -17M${x - 27} -17h54M${x - 27} -3h54" stroke="${PALETTE.darkWood}" stroke-width="2.4"/>`;
	const horseshoe = glyph("horseshoe", { size: 26, colour: "#9aa0b8", outline: 1 });
	// Each horse follows the half doors, so its head hangs over the door's top edge at -20, with
	// the chin at -12 or -10. The doors are 54 wide and cover the 52-wide openings.
	return building(
		212,
		wall({ y: -68, width: 150, height: 68, colour: "#e8c79a", posts: PALETTE.darkWood }),
		openFront({ x: -34, width: 52, height: 54 }) + openFront({ x: 34, width: 52, height: 54 }),
		halfDoor(-34) + halfDoor(34),
		horse({ x: -35, y: -12 }) + horse({ x: 33, y: -10, colour: "#efe0cf", mane: "#b98a5a" }),
		pillar({ height: 60, colour: PALETTE.darkWood }),
		roof({ y: -128, ridge: 96, width: 198, height: 60, colour: "#dba045", rows: 11 }),
		roundSign({ y: -82, radius: 19 }, horseshoe),
		hayBale({ x: -80, y: 6 }) + hayBale({ x: -76, y: -13 }),
		banner({ x: 86, y: -92, colour: "#c9772e", word: "马" }),
	);
}
