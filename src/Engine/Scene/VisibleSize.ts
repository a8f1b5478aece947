import type { Size } from "./Geometry";

/** What every prefab is drawn for. */
export const DESIGN_SIZE: Readonly<Size> = { width: 750, height: 1334 };

/** Tall screens show the whole design width, broad ones the whole design height: so nothing of the design is ever cut off. */
export function visibleSize(screen: Size): Size {
	const ratio = screen.height / screen.width;
	const { width, height } = DESIGN_SIZE;
	return ratio >= height / width ? { width, height: width * ratio } : { width: height / ratio, height };
}
