import { outlined, shadow } from "../../Kit";

/**
 * Draws a building from its parts, with one outline around all parts and a shadow on the grass. `width` is the width of
 * the shadow. 0,0 is the middle of the shadow.
 */
export function building(width: number, ...parts: string[]): string {
	return shadow({ rx: width / 2, ry: width / 10 }) + outlined(parts.join(""));
}
