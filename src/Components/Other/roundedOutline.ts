/*
 * Turns the corners of a rectangle, which may be rotated, into a closed outline by replacing each
 * corner with short lines along a quarter circle.
 */
import type { Point } from "@/Engine/Scene/Geometry";

const LINES_PER_CORNER = 6;

/**
 * Returns the outline of a rectangle with rounded corners. If the radius is too large, uses the largest possible
 * radius.
 */
export function roundedOutline(corners: readonly Point[], radius: number): Point[] {
	const [a, b, c] = corners;
	// Half a side is the limit, because two arcs share each side: 100 by 40 with radius 30 gives
	// 20. Two sides are enough, as opposite sides are equal.
	const reach = Math.min(radius, distance(a, b) / 2, distance(b, c) / 2);
	// Also keeps `towards` from dividing by zero when a side has no length.
	if (reach <= 0) return [...corners];

	return corners.flatMap((corner, index) => {
		const before = towards(corner, corners.at(index - 1) as Point, reach);
		const after = towards(corner, corners[(index + 1) % corners.length], reach);
		return Array.from({ length: LINES_PER_CORNER + 1 }, (_, piece) => {
			const angle = (piece / LINES_PER_CORNER) * (Math.PI / 2);
			// The arc starts at `corner + before` (far 1, near 0) and ends at `corner + after`
			// (far 0, near 1).
			const [far, near] = [1 - Math.sin(angle), 1 - Math.cos(angle)];
			return { x: corner.x + before.x * far + after.x * near, y: corner.y + before.y * far + after.y * near };
		});
	});
}

function distance(a: Point, b: Point): number {
	return Math.hypot(b.x - a.x, b.y - a.y);
}

function towards(from: Point, to: Point, length: number): Point {
	const part = length / distance(from, to);
	return { x: (to.x - from.x) * part, y: (to.y - from.y) * part };
}
