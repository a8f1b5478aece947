import type { Point } from "@/Engine/Scene/Geometry";
import type { Surface } from "@/Engine/Shapes/Surface";

/** Draws a closed line through the corners. Without `colour`, uses the current colour of the surface. */
export function drawOutline(graphics: Surface, corners: readonly Readonly<Point>[], colour?: number): void {
	const [first, ...others] = corners;
	graphics.moveTo(first.x, first.y);
	for (const { x, y } of [...others, first]) graphics.lineTo(x, y);
	if (colour !== undefined) graphics.strokeColor = colour;
	graphics.stroke();
}

export const [RED, GREEN, BLUE] = [0xd8402c, 0x3a9a4a, 0x2f74c8];
