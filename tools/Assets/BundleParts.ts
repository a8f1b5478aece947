import { existsSync } from "node:fs";
import type { Manifest } from "../../src/Engine/Assets/Manifest";

/** Where the game's page finds the bundles. */
export const BUILT = ".built";

/** What a build step adds to the manifests, by bundle. */
export type BundleParts = Record<string, Partial<Manifest>>;

/** The files that a manifest names, relative to it. */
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
