import type { Point } from "@/Engine/Scene/Geometry";
import type { Surface } from "@/Engine/Shapes/Surface";

/** From corner to corner and back to the first, in the given colour or in the one that the surface has. */
export function drawOutline(graphics: Surface, corners: readonly Readonly<Point>[], colour?: number): void {
	const [first, ...others] = corners;
	graphics.moveTo(first.x, first.y);
	for (const { x, y } of [...others, first]) graphics.lineTo(x, y);
	if (colour !== undefined) graphics.strokeColor = colour;
	graphics.stroke();
}

export const [RED, GREEN, BLUE] = [0xd8402c, 0x3a9a4a, 0x2f74c8];
