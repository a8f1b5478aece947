import { type Box, boxAround, boxContains, type Point } from "./Geometry";
import { apply, applyInverse, IDENTITY, type Matrix, multiply } from "./Matrix";
import type { Node } from "./Node";

const RADIANS = Math.PI / 180;

/**
 * Returns the matrix that converts the node's own coordinates to its parent's coordinates. The origin of the node's own
 * coordinates is its anchor point.
 */
function localMatrix({ x, y, scaleX, scaleY, angle }: Node): Matrix {
	if (angle === 0) return { a: scaleX, b: 0, c: 0, d: scaleY, x0: x, y0: y };

	const cos = Math.cos(angle * RADIANS);
	const sin = Math.sin(angle * RADIANS);
	return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, x0: x, y0: y };
}

/** Returns the matrix that converts the node's own coordinates to world coordinates. */
function worldMatrix(node: Node | null): Matrix {
	return node ? multiply(worldMatrix(node.parent), localMatrix(node)) : IDENTITY;
}

export function toWorld(node: Node, point: Point): Point {
	return apply(worldMatrix(node), point);
}

export function toLocal(node: Node, point: Point): Point {
	return applyInverse(worldMatrix(node), point);
}

/** Converts a point from the coordinates of one node to the coordinates of another node. */
export function convert(point: Point, from: Node, to: Node): Point {
	return toLocal(to, toWorld(from, point));
}

/** Returns the node's box in the node's own coordinates. */
export function localBox(node: Node): Box {
	const { width, height } = node;
	return { x: -node.anchorX * width, y: -node.anchorY * height, width, height };
}

/** Returns the smallest upright box that contains the node, in its parent's coordinates. */
export function boxInParent(node: Node): Box {
	return transformedBox(localMatrix(node), localBox(node));
}

export function boxInWorld(node: Node): Box {
	return transformedBox(worldMatrix(node), localBox(node));
}

/** Returns the scale of the node multiplied by the scales of all its ancestors, separately for each axis. */
export function worldScale(node: Node): Point {
	const outer = node.parent ? worldScale(node.parent) : { x: 1, y: 1 };
	return { x: outer.x * node.scaleX, y: outer.y * node.scaleY };
}

/**
 * Returns whether the point is inside the node or on its edge. Returns false if the node or an ancestor is scaled to 0.
 */
export function isOverNode(node: Node, worldPoint: Point): boolean {
	const matrix = worldMatrix(node);
	const isFlat = matrix.a * matrix.d === matrix.b * matrix.c;
	return !isFlat && boxContains(localBox(node), applyInverse(matrix, worldPoint));
}

function transformedBox(matrix: Matrix, { x, y, width, height }: Box): Box {
	const corners = [
		{ x, y },
		{ x: x + width, y },
		{ x, y: y + height },
		{ x: x + width, y: y + height },
	];
	return boxAround(corners.map((corner) => apply(matrix, corner)));
}
