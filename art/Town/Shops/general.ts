/*
 * Draws the general store as an open front with goods behind a counter.
 */
import { icon, PALETTE, shaded } from "../../Kit";
import { awning, building, crate, iconSign, openFront, roof, sack, wall } from "../Parts";

/** Draws the general store. 0,0 is the middle of the front wall's lower edge. */
export function general(): string {
	const good = (name: string, x: number) => icon(name, { x, y: -15, size: 27, outline: 0 });
	// The counter follows the goods, so it covers their lower edges where they meet. The carrot
	// shares x = 80 with the crate and must come after it to show on top.
	return building(
		192,
		wall({ y: -66, width: 134, height: 66, colour: "#ffe9c0" }),
		openFront({ width: 104, height: 46 }),
		good("bread", -37) + good("red-apple", -13) + good("cheese-wedge", 12) + good("honey-pot", 37),
		`<rect x="-58" y="-6" width="116" height="12" rx="2.5" fill="${shaded(PALETTE.wood)}"/>`,
		awning({ y: -72, width: 140 }),
		roof({ y: -130, ridge: 80, width: 180, height: 54, colour: PALETTE.orange }),
		iconSign("wrapped-gift", { y: -90, radius: 18 }),
		crate({ x: 80, y: 3 }),
		icon("carrot", { x: 80, y: -24, size: 20, outline: 0 }),
		sack({ x: -80, y: 5, filling: "#f0c452" }),
	);
}
