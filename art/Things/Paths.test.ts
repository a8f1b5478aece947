/*
 * Compares the names in the JSON tables with the pictures and clips that the art modules export.
 * `check` walks each table recursively and collects the names that no module draws.
 */
import { expect, test } from "vitest";
import type { Art } from "../Kit";

const arts = Object.values(import.meta.glob<Art>("/art/**/*.art.ts", { eager: true, import: "default" }));
const tables = import.meta.glob("/assets/jsons/*.json", { eager: true, import: "default" });

test("every picture and clip that the tables name is drawn", () => {
	const pictures = new Set(arts.flatMap((art) => Object.keys(art.pictures ?? {})));
	// Tables name a clip without its folder, so just the last part of the path is kept, such as
	// "monster_64_idle".
	const clips = new Set(arts.flatMap((art) => Object.keys(art.clips ?? {}).map((path) => path.split("/").at(-1))));

	const missing: string[] = [];
	const check = (value: unknown, column = "") => {
		if (typeof value === "string") {
			if (value.startsWith("Images/") && !pictures.has(value)) missing.push(value);
			if (column.startsWith("ani_") && !clips.has(value)) missing.push(value);
		} else if (value && typeof value === "object") {
			// The key becomes the column name for the "ani_" test. In an array the key is the
			// index.
			for (const [key, part] of Object.entries(value)) check(part, key);
		}
	};
	for (const table of Object.values(tables)) check(table);
	// Comparing the whole list makes a failure show all the names at once.
	expect(missing).toEqual([]);
});
