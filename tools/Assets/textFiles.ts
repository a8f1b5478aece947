import { existsSync, readFileSync } from "node:fs";
import { filesBelow } from "./fingerprint";

const COMMENTS = /\/\*[\s\S]*?\*\/|(?<=^|[\s;{}(),])\/\/.*$/gm;

export interface TextFile {
	file: string;
	/** With blanks in place of comments. */
	text: string;
}

/** Data, prefabs and code below the folders, without tests. */
export function textFiles(folders: string[]): TextFile[] {
	const files = folders.filter(existsSync).flatMap(filesBelow);
	return files.flatMap((file) => {
		if (!/\.(json|tsx?)$/.test(file) || /\.test\.tsx?$/.test(file)) return [];
		const text = readFileSync(file, "utf8");
		return {
			file,
			text: file.endsWith(".json") ? text : text.replace(COMMENTS, (comment) => comment.replace(/[^\n]/g, " ")),
		};
	});
}

/** "file:line" of a place in the text. */
export function placeOf({ file, text }: TextFile, index: number): string {
	return `${file}:${text.slice(0, index).split("\n").length}`;
}
