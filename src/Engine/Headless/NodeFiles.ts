import { readFile } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import type { Files } from "../Platform/Files";

/** Reads files of the built game from the disk. */
export class NodeFiles implements Files {
	async readJson<T>(path: string): Promise<T> {
		const file = fileURLToPath(new URL(`../../../.built/${path}`, import.meta.url));
		return JSON.parse(await readFile(file, "utf8"));
	}
}
