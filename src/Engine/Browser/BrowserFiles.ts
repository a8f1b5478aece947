import type { Files } from "../Platform/Files";
import { readFile, retryIfOffline } from "./readFile";

/** Reads the files of the built game. Files that are needed very early can be part of the page itself. */
export class BrowserFiles implements Files {
	async readJson<T>(path: string): Promise<T> {
		const enclosed = document.querySelector(`script[data-file="${path}"]`);
		if (enclosed) return JSON.parse(enclosed.textContent);

		const text = await retryIfOffline(() => readFile(path, (answer) => answer.text()));
		try {
			return JSON.parse(text);
		} catch (error) {
			throw new Error(`the file "${path}" contains no valid JSON: ${(error as Error).message}`);
		}
	}
}
