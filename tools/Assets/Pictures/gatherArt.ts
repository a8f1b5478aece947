import type { Art, Picture } from "../../../art/Kit";
import { EDGE, SIDE } from "./writeTexture";

/** Default scale of pictures, in pixels per design unit. */
const DENSITY = 1.5;

/** Picture with the settings of the art file that declares the picture. */
export interface PlacedPicture extends Picture {
	density: number;
	path: string;
	bundle: NonNullable<Art["bundle"]>;
	group: string;
	isAlsoShownSmall?: boolean;
	isNeverEnlarged?: boolean;
	/** Path of the art file that declares the picture. */
	source: string;
}

/** Returns the declarations of all art files, by the file's path. Does not draw anything yet. */
export function gatherArt(): Map<string, Art> {
	const files = import.meta.glob<Art>("/art/**/*.art.ts", { eager: true, import: "default" });
	return new Map(Object.entries(files).map(([path, art]) => [path.slice(1), art]));
}

export function picturesOf(arts: Map<string, Art>): PlacedPicture[] {
	const found = new Map<string, PlacedPicture>();
	for (const [source, { bundle = "resources", group, isAlsoShownSmall, isNeverEnlarged, pictures = {} }] of arts) {
		for (const [path, picture] of Object.entries(pictures)) {
			const other = found.get(path);
			if (other) throw new Error(`"${path}" is drawn twice, in ${other.source} and in ${source}. Remove one.`);
			const placed = { density: DENSITY, ...picture, path, bundle, group, isAlsoShownSmall, isNeverEnlarged, source };
			if (!fits(placed))
				throw new Error(`"${path}" is larger than a texture. Cut it into parts, or lower its density.`);
			found.set(path, placed);
		}
	}
	return [...found.values()];
}

function fits({ size, part, density }: PlacedPicture): boolean {
	const [width, height] = part?.slice(2) ?? size;
	return Math.max(width, height) * density + 2 * EDGE <= SIDE;
}

/** Joins the declarations of several art files. Throws an error if two files declare the same path. */
export function joined<T>(records: (Record<string, T> | undefined)[]): Record<string, T> {
	const all: Record<string, T> = {};
	for (const [path, thing] of records.flatMap((record) => Object.entries(record ?? {}))) {
		if (path in all) throw new Error(`"${path}" is declared in two art files. Remove one.`);
		all[path] = thing;
	}
	return all;
}
