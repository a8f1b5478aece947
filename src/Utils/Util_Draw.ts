/*
 * Shows a list of points as red dots joined by a green line, using one Shapes component per node
 * that later calls reuse.
 */
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { Shapes } from "@/Engine/Shapes/Shapes";

export class Util_Draw {
	/** Draws a path, with a dot at each point. */
	static DrawPath(node: Node, points: readonly Point[]): void {
		const shapes = node.getComponent(Shapes) ?? node.addComponent(Shapes);
		shapes.clear();
		shapes.lineWidth = 3;
		shapes.fillColor = 0xff0000;
		shapes.strokeColor = 0x00ff00;
		// Returning only after `clear` lets an empty list erase the former path.
		if (points.length === 0) return;

		for (const { x, y } of points) shapes.circle(x, y, 3);
		shapes.fill();
		shapes.moveTo(points[0].x, points[0].y);
		for (const { x, y } of points) shapes.lineTo(x, y);
		shapes.stroke();
	}
}
