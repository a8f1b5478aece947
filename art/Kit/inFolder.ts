import type { Picture } from "./Art";

/** Gives pictures their asset paths: the folder, then each one's name. */
export function inFolder(
	folder: string,
	pictures: Record<string, Picture> | (readonly [string, Picture])[],
): Record<string, Picture> {
	const entries = Array.isArray(pictures) ? pictures : Object.entries(pictures);
	return Object.fromEntries(entries.map(([name, picture]) => [`${folder}/${name}`, picture]));
}
