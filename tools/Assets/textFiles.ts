import { existsSync, readFileSync } from "node:fs";
import { filesBelow } from "./fingerprint";

const COMMENTS = /\/\*[\s\S]*?\*\/|(?<=^|[\s;{}(),])\/\/.*$/gm;

export interface TextFile {
	file: string;
	/** Content of the file. Comments are replaced by spaces, so that line numbers stay the same. */
	text: string;
}

/** Returns all JSON and TypeScript files in the folders, except tests. */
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

/** Returns the path and line of a position in the text, such as "src/main.ts:12". */
export function placeOf({ file, text }: TextFile, index: number): string {
	return `${file}:${text.slice(0, index).split("\n").length}`;
}
