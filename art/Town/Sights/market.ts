/*
 * Draws a shop with two selling fronts as SVG text. The pieces share one coordinate system in
 * which y grows downwards, so whatever stands above the ground has a negative y. They are passed
 * to `building` from back to front: the goods come before the counters, and the word board comes
 * last.
 */
import { icon, PALETTE, shaded, text } from "../../Kit";
import { awning, building, crate, iconSign, lantern, openFront, pillar, roof, sack, smallFlags, wall } from "../Parts";

/** Draws the market. 0,0 is the middle of the front wall's lower edge. */
export function market(): string {
	const good = (name: string, x: number) => icon(name, { x, y: -15, size: 25, outline: 0 });
	// `x` is the middle of the counter. For example, -41 gives a counter from -79 to -3, which is
	// 8 units wider than the opening behind it.
	const counter = (x: number) =>
		`<rect x="${x - 38}" y="-6" width="76" height="12" rx="2.5" fill="${shaded(PALETTE.wood)}"/>`;
	return building(
		224,
		wall({ y: -66, width: 170, height: 66, colour: "#ffe3b3" }),
		openFront({ x: -41, width: 68, height: 46 }) + openFront({ x: 41, width: 68, height: 46 }),
		good("gem-stone", -60) + good("bone", -38) + good("feather", -18),
		good("wing", 22) + good("spiral-shell", 43) + good("dagger", 63),
		counter(-41) + counter(41),
		awning({ x: -41, y: -70, width: 80, stripes: 6, colour: PALETTE.red }),
		awning({ x: 41, y: -70, width: 80, stripes: 6, colour: PALETTE.blue }),
		pillar({ y: 4, height: 74, width: 11 }),
		roof({ y: -124, ridge: 120, width: 212, height: 50, colour: "#e9784a", rows: 12 }),
		iconSign("money-bag", { y: -86, radius: 20 }),
		smallFlags({ from: [-100, -82], to: [-20, -84], count: 5 }) +
			smallFlags({ from: [20, -84], to: [100, -82], count: 5 }),
		lantern({ x: -86, y: -52, scale: 0.85 }) + lantern({ x: 86, y: -52, scale: 0.85 }),
		crate({ x: -100, y: 6 }) + sack({ x: 99, y: 7, filling: "#d9534a" }),
		board("市"),
	);
}

function board(word: string): string {
	const wood = `<rect x="-17" y="-44" width="34" height="34" rx="6" fill="${shaded(PALETTE.wood)}"/>`;
	return wood + text(word, { y: -19, size: 25, fill: "#fff6dc" });
}
