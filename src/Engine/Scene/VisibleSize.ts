import type { Size } from "./Geometry";

/** Screen size for which all prefabs are designed, in design units. */
export const DESIGN_SIZE: Readonly<Size> = { width: 750, height: 1334 };

/**
 * Returns the size of the visible area in design units. The area is never smaller than `DESIGN_SIZE`: a tall screen
 * shows additional height, and a broad screen additional width.
 */
export function visibleSize(screen: Size): Size {
	const ratio = screen.height / screen.width;
	const { width, height } = DESIGN_SIZE;
	return ratio >= height / width ? { width, height: width * ratio } : { width: height / ratio, height };
}
