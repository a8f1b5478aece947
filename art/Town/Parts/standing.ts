import { outlined, shadow } from "../../Kit";

/** A finished building: one outline round all its parts, and its shadow on the grass. The middle of its front step is 0,0. */
export function standing(width: number, ...parts: string[]): string {
	return shadow({ rx: width / 2, ry: width / 10 }) + outlined(parts.join(""));
}
