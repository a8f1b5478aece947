import type { Point } from "@/Engine/Scene/Geometry";

/** Position as an argument: one point, or two numbers. */
export type PointArgument = [point: Readonly<Point>] | [x: number, y: number];

export function pointOf(argument: PointArgument): Readonly<Point> {
	return argument.length === 1 ? argument[0] : { x: argument[0], y: argument[1] };
}
