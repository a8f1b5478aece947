import { existsSync } from "node:fs";
import type { Manifest } from "../../src/Engine/Assets/Manifest";

/** Folder of the built assets, with one folder for each bundle. */
export const BUILT = ".built";

/** Manifest entries that a build step creates, by bundle. */
export type BundleParts = Record<string, Partial<Manifest>>;

/** Returns the paths of all files in a manifest, relative to the manifest's folder. */
export function filesOf({ textures = [], sounds = {}, fonts = {} }: Partial<Manifest>): string[] {
	return [
		...textures.map(({ file }) => file),
		...Object.values(sounds).flatMap(({ files }) => files),
		...Object.values(fonts).map(({ file }) => file),
	];
}

export function areBuilt(parts: BundleParts): boolean {
	return Object.entries(parts).every(([bundle, part]) =>
		filesOf(part).every((file) => existsSync(`${BUILT}/${bundle}/${file}`)),
	);
}
