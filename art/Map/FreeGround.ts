import { FIELDS } from "./Fields";
import { PLACES, SPONSOR_SPOTS } from "./Places";
import { distance, type Point, resample } from "./Polyline";
import { STREET_LINES } from "./Streets";
import { isWater } from "./Water";

/** Points along all streets, about 10 design units apart. */
const STREET_POINTS = STREET_LINES.flatMap((line) => resample(line, 10));

export const isStreet = (spot: Point, margin: number) => STREET_POINTS.some((point) => distance(point, spot) < margin);

/**
 * Returns whether a thing of this width and height would hide a part of a street. The point is the middle of the
 * thing's lower edge.
 */
export const hidesStreet = ([x, y]: Point, [wide, high]: [number, number]) =>
	STREET_POINTS.some(([px, py]) => Math.abs(px - x) < wide / 2 && py > y && py - y < high);

/**
 * Space that each building needs, measured from the middle of its lower edge, in design units. The keys are kinds of
 * buildings or picture names.
 */
const REACH: Record<string, [side: number, up: number, down: number]> = {
	gate: [104, 180, 20],
	store: [112, 180, 62],
	tavern: [112, 226, 62],
	special: [112, 180, 62],
	cave: [118, 190, 62],
	arena: [212, 345, 20],
};

export function isBuilt([x, y]: Point, margin: number): boolean {
	return PLACES.some(({ foot, kind, picture }) => {
		const [side, up, down] = REACH[picture] ?? REACH[kind];
		return Math.abs(x - foot[0]) < side + margin && y < foot[1] + up + margin && y > foot[1] - down - margin;
	});
}

export const isField = ([x, y]: Point, margin: number) =>
	FIELDS.some(({ corner, size }) => {
		const [dx, dy] = [x - corner[0], y - corner[1]];
		return dx > -margin && dy > -margin && dx < size[0] + margin && dy < size[1] + margin;
	});

/** Returns whether a position is free: away from streets, buildings, water, fields and the sponsor's places. */
export const isFree = (spot: Point, margin: number) =>
	!isStreet(spot, 36 + margin) &&
	!isBuilt(spot, margin) &&
	!isWater(spot, 10 + margin) &&
	!isField(spot, margin) &&
	!SPONSOR_SPOTS.some((sponsor) => distance(sponsor, spot) < 46 + margin);
