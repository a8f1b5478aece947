import { createHash } from "node:crypto";
import { readdirSync, statSync } from "node:fs";

/** Returns a text that changes when a file in one of the folders is written, added or removed. */
export function fingerprint(...folders: string[]): string {
	const hash = createHash("sha1");
	for (const folder of folders) {
		for (const file of filesBelow(folder)) {
			const { size, mtimeMs } = statSync(file);
			hash.update(`${file} ${size} ${mtimeMs}\n`);
		}
	}
	return hash.digest("hex");
}

export function filesBelow(folder: string): string[] {
	return readdirSync(folder, { recursive: true, withFileTypes: true })
		.filter((entry) => entry.isFile())
		.map((entry) => `${entry.parentPath}/${entry.name}`)
		.sort();
}
