/*
 * Finds data files relative to this module, so the working directory of the test run does not
 * matter. A missing file gives null, but malformed JSON makes the returned promise reject.
 */
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { JsonAsset } from "@/Engine/Assets/JsonAsset";
import type { FileSource } from "./TableTool";

export function pathOfDataFile(file: string): string {
	return fileURLToPath(new URL(`../../assets/jsons/${file}.json`, import.meta.url));
}

/** Reads data files from the folder "assets/jsons" in tests. Example: `TableTool.InitTable(tablesFromDisk)`. */
export const tablesFromDisk: FileSource = async (file) => {
	const path = pathOfDataFile(file);
	return existsSync(path) ? new JsonAsset(file, JSON.parse(readFileSync(path, "utf8"))) : null;
};
