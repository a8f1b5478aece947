import type { Point } from "@/Engine/Scene/Geometry";

/** Position as an argument: one point, or two numbers. */
export type Place = [place: Readonly<Point>] | [x: number, y: number];

export function pointOf(place: Place): Readonly<Point> {
	return place.length === 1 ? place[0] : { x: place[0], y: place[1] };
}
