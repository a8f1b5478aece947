import { renameSync, writeFileSync } from "node:fs";

/** Writes the file completely or not at all. A build that is interrupted leaves no damaged file. */
export function writeWhole(file: string, content: string | Uint8Array): void {
	const unfinished = `${file}.${process.pid}`;
	writeFileSync(unfinished, content);
	renameSync(unfinished, file);
}
