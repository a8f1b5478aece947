import { type Box, boxAround, boxContains, type Point } from "./Geometry";
import { apply, applyInverse, IDENTITY, type Matrix, multiply } from "./Matrix";
import type { Node } from "./Node";

const RADIANS = Math.PI / 180;

/** From the node's own space, whose origin is its anchor point, to its parent's. */
export function localMatrix({ x, y, scaleX, scaleY, angle }: Node): Matrix {
	if (angle === 0) return { a: scaleX, b: 0, c: 0, d: scaleY, x0: x, y0: y };

	const cos = Math.cos(angle * RADIANS);
	const sin = Math.sin(angle * RADIANS);
	return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, x0: x, y0: y };
}

/** Worked out afresh from all ancestors, so it is right even in the call that has just moved one of them. */
export function worldMatrix(node: Node | null): Matrix {
	return node ? multiply(worldMatrix(node.parent), localMatrix(node)) : IDENTITY;
}

export function toWorld(node: Node, point: Point): Point {
	return apply(worldMatrix(node), point);
}

export function toLocal(node: Node, point: Point): Point {
	return applyInverse(worldMatrix(node), point);
}

/** The same place, seen from another node's space. */
export function convert(point: Point, from: Node, to: Node): Point {
	return toLocal(to, toWorld(from, point));
}

/** The node's own box in its own space. */
export function localBox(node: Node): Box {
	const { width, height } = node;
	return { x: -node.anchorX * width, y: -node.anchorY * height, width, height };
}

/** The smallest upright box around the node in its parent's space. */
export function boxInParent(node: Node): Box {
	return boxThrough(localMatrix(node), localBox(node));
}

export function boxInWorld(node: Node): Box {
	return boxThrough(worldMatrix(node), localBox(node));
}

/** The scales of the node and all its ancestors, multiplied along each axis. */
export function worldScale(node: Node): Point {
	const outer = node.parent ? worldScale(node.parent) : { x: 1, y: 1 };
	return { x: outer.x * node.scaleX, y: outer.y * node.scaleY };
}

/** Nothing is over a node that a scale of 0 has flattened. */
export function isOverNode(node: Node, worldPoint: Point): boolean {
	const matrix = worldMatrix(node);
	const isFlat = matrix.a * matrix.d === matrix.b * matrix.c;
	return !isFlat && boxContains(localBox(node), applyInverse(matrix, worldPoint));
}

function boxThrough(matrix: Matrix, { x, y, width, height }: Box): Box {
	const corners = [
		{ x, y },
		{ x: x + width, y },
		{ x, y: y + height },
		{ x: x + width, y: y + height },
	];
	return boxAround(corners.map((corner) => apply(matrix, corner)));
}
