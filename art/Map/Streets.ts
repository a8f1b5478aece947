/*
 * Turns the street plan into curves and cuts them at the named stops. Names are resolved to points
 * through `STOPS`, `curveThrough` bends each street into `STREET_LINES`, and `piecesOf` divides
 * those lines into the `STREET_PIECES` between neighbouring stops. All of this happens while the
 * module loads, so an unknown name fails at import.
 */
import { doorOf, PLACES } from "./Places";
import { curveThrough, type Point } from "./Polyline";

/** Named positions on the streets, for example crossings. */
const CORNERS: Record<string, Point> = {
	southEnd: [224, -600],
	insideGate: [238, 98],
	tavernCorner: [302, 292],
	alchemyCorner: [304, 552],
	northCross: [300, 678],
	stableCorner: [292, 822],
	arenaCorner: [545, 300],
	lowerLane: [666, 80],
	upperLane: [666, 300],
	southCross: [960, 78],
	plazaWest: [945, 318],
	plazaEast: [1142, 314],
	clinicCorner: [1073, 536],
	hillCorner: [843, 680],
	caveCorner: [1062, 676],
	hilltop: [843, 962],
	traderCorner: [1015, -195],
};

/**
 * Places come after corners, so a place whose picture has the same name as a corner would replace
 * it.
 */
const STOPS = new Map([...Object.entries(CORNERS), ...PLACES.map((place) => [place.picture, doorOf(place)] as const)]);

/**
 * Streets of the town. People can change to another street only at named positions (see `STOPS`). Positions without a
 * name only bend the street.
 */
const STREETS: (string | Point)[][] = [
	["southEnd", [236, -420], [212, -200], "gate", "insideGate", [286, 200], "tavernCorner"],
	["tavernCorner", [308, 430], "alchemyCorner", "northCross", "stableCorner", [230, 835], "stable"],
	["tavernCorner", [240, 250], "tavern"],
	["alchemyCorner", [232, 546], "alchemy"],
	["insideGate", [340, 80], "smithy", "lowerLane", "general", "southCross", [1100, 46], "market"],
	["lowerLane", [667, 190], "upperLane"],
	["tavernCorner", [410, 306], "arenaCorner", "upperLane", [800, 304], "plazaWest"],
	["plazaWest", [1040, 317], "plazaEast", [1250, 308], "armour"],
	["arenaCorner", "arena"],
	["southCross", [948, 200], "plazaWest"],
	["southCross", [985, -60], "traderCorner", [1080, -240], "post"],
	["traderCorner", [930, -204], "trader"],
	["northCross", [430, 674], [560, 684], "hillCorner", "caveCorner", [1138, 756], [1230, 784], "antique"],
	["hillCorner", [852, 820], "hilltop"],
	["plazaEast", [1136, 400], [1112, 466], "clinicCorner", "caveCorner"],
	["clinicCorner", [1130, 499], "clinic"],
];

/** Piece of a street between two neighbouring stops. */
interface StreetPiece {
	from: string;
	to: string;
	/**
	 * Contains the points of both stops and runs from `from` to `to`.
	 */
	line: Point[];
}

/**
 * Both the curve and the cutting depend on this value: the point at index i of a street lies at
 * index i * STEPS of its line.
 */
const STEPS = 12;

export const STREET_LINES = STREETS.map((street) => curveThrough(street.map(pointOf), STEPS));

export const STREET_PIECES = STREETS.flatMap((street, i) => piecesOf(street, STREET_LINES[i] as Point[]));

function pointOf(stop: string | Point): Point {
	const point = typeof stop === "string" ? STOPS.get(stop) : stop;
	if (!point) throw new Error(`No corner or building is called "${stop}". Add it to CORNERS or PLACES.`);
	return point;
}

function piecesOf(street: (string | Point)[], line: Point[]): StreetPiece[] {
	// Unnamed points are skipped but still count in `i`. In the first street, "southEnd", "gate",
	// "insideGate" and "tavernCorner" are at 0, 36, 48 and 72.
	const stops = street.flatMap((stop, i) => (typeof stop === "string" ? [{ stop, at: i * STEPS }] : []));
	return stops.slice(1).map(({ stop, at }, i) => {
		// `slice(1)` shifts the index by one, so `stops[i]` is the stop before the current one.
		const before = stops[i] as { stop: string; at: number };
		// The + 1 includes the end stop, so neighbouring pieces share that point and join without
		// a gap. From "southEnd" to "gate" this takes indexes 0 to 36, which are 37 points.
		return { from: before.stop, to: stop, line: line.slice(before.at, at + 1) };
	});
}
