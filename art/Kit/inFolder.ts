import type { Picture } from "./Art";

/** Returns the pictures by their asset paths. A path is the folder followed by the picture's name. */
export function inFolder(
	folder: string,
	pictures: Record<string, Picture> | (readonly [string, Picture])[],
): Record<string, Picture> {
	const entries = Array.isArray(pictures) ? pictures : Object.entries(pictures);
	return Object.fromEntries(entries.map(([name, picture]) => [`${folder}/${name}`, picture]));
}
