import { buildLine, earcut } from "pixi.js";
import type { Point } from "../Scene/Geometry";
import type { Path, Shape } from "../Shapes/Shape";

type Triangle = readonly [Point, Point, Point];

/** Returns the triangles that cover a filled or stroked shape. */
export function trianglesOf({ paths, lineWidth }: Shape): Triangle[] {
	return paths.flatMap((path) => {
		const corners = withoutRepeats(path.points).flatMap(({ x, y }) => [x, y]);
		if (lineWidth === undefined) return triangles(corners, earcut(corners));
		if (corners.length < 4) return [];

		const vertices: number[] = [];
		const indices: number[] = [];
		const style = { width: lineWidth, alignment: 0.5, miterLimit: 4, cap: "butt", join: "miter" } as const;
		buildLine(corners, style, false, path.isClosed || endsWhereItBegan(path), vertices, indices);
		return triangles(vertices, indices);
	});
}

/**
 * Removes points that are equal to the previous point. A line between equal points has no direction and cannot be
 * stroked.
 */
function withoutRepeats(points: readonly Point[]): Point[] {
	return points.filter(({ x, y }, i) => i === 0 || x !== points[i - 1].x || y !== points[i - 1].y);
}

function endsWhereItBegan({ points }: Path): boolean {
	const [first, last] = [points[0], points[points.length - 1]];
	return points.length > 2 && first.x === last.x && first.y === last.y;
}

function triangles(vertices: number[], indices: number[]): Triangle[] {
	const corner = (index: number) => ({ x: vertices[indices[index] * 2], y: vertices[indices[index] * 2 + 1] });
	return Array.from({ length: indices.length / 3 }, (_, i) => [corner(i * 3), corner(i * 3 + 1), corner(i * 3 + 2)]);
}
