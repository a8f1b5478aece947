/*
 * Paints the street network as stacked strokes, each narrower than the one before, so that the
 * wider ones remain visible as borders. Streets and squares are drawn together in every layer and
 * thus merge without a seam. Loose stones follow, and the slab rings come last, on paved squares
 * only.
 */
import { each, line, oval, place, random, times } from "../../Kit";
import { toPicture } from "../MapFrame";
import { lengthOf, type Point, resample } from "../Polyline";
import { STREET_LINES } from "../Streets";
import { pathOf } from "./drawLine";

const EDGE = "#b88b4d";
const SAND = "#e9c88b";
const LIGHT = "#f6dfac";

interface Square {
	middle: Point;
	size: [rx: number, ry: number];
	paved?: boolean;
}

/** Oval places where a street is wider, for example around the statue. */
const SQUARES: Square[] = [
	{ middle: [1035, 312], size: [128, 66], paved: true },
	{ middle: [228, 62], size: [96, 44] },
	{ middle: [545, 312], size: [104, 36] },
	{ middle: [850, -200], size: [112, 40] },
	{ middle: [843, 968], size: [58, 26] },
	{ middle: [409, 706], size: [52, 26] },
];

/** Draws all streets, layer by layer. If each street were drawn separately, edges would show at crossings. */
export function roads(): string {
	// All streets form one path, so a translucent stroke is painted once and crossings do not get
	// darker.
	const path = STREET_LINES.map(pathOf).join("");
	// Subtracting 60 makes the squares' rims match those of the streets: from EDGE to SAND the
	// stroke shrinks by 3.5 units on each side, and so does the oval, from +3 to -0.5. A positive
	// lift moves the layer up.
	const layer = (paint: string, width: number, lift: number, opacity = 1) =>
		place(line(path, paint, width, opacity) + squares(paint, width - 60), { y: -lift });
	return (
		layer("#4f8a3a", 72, -5, 0.35) +
		layer(EDGE, 66, 0) +
		layer(SAND, 59, 2) +
		layer(LIGHT, 46, 3) +
		stones() +
		each(
			SQUARES.filter(({ paved }) => paved),
			paving,
		)
	);
}

function squares(paint: string, grow: number): string {
	return each(SQUARES, ({ middle, size: [rx, ry] }) => {
		const [x, y] = toPicture(middle);
		return oval(x, y, [rx + grow / 2, ry + grow / 2], paint);
	});
}

/** Draws rings of stone slabs on a paved square. */
function paving({ middle, size: [rx, ry] }: Square): string {
	const [x, y] = toPicture(middle);
	const ring = (share: number, dashes: string) =>
		`<ellipse cx="${x}" cy="${y}" rx="${rx * share}" ry="${ry * share}" fill="none" stroke="#ddb877" stroke-width="4.5" stroke-dasharray="${dashes}"/>`;
	return ring(0.82, "22 7") + ring(0.58, "16 6") + ring(0.34, "11 5");
}

function stones(): string {
	const chance = random(31);
	return each(STREET_LINES, (street) => {
		const spots = resample(street, 10);
		// The number of stones follows the street's length, so a street of 340 units gets 20. Each
		// stone starts at a random point of the street and is then shifted by up to 19 units
		// sideways and 12 up or down.
		return times(Math.round(lengthOf(street) / 17), () => {
			const [x, y] = toPicture(spots[Math.floor(chance() * spots.length)] as Point);
			const size: [number, number] = [5 + chance() * 6, 3 + chance() * 3];
			return place(oval(0, 0, size, chance() < 0.5 ? "#fff0c9" : "#dfba7c"), {
				x: x + (chance() - 0.5) * 38,
				y: y + (chance() - 0.5) * 24,
			});
		});
	});
}
