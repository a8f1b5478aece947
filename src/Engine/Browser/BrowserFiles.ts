import type { Files } from "../Platform/Files";
import { persistently, readFile } from "./readFile";

/** The built folder lies beside the page. The page itself may hold files that are needed at once. */
export class BrowserFiles implements Files {
	async readJson<T>(path: string): Promise<T> {
		const enclosed = document.querySelector(`script[data-file="${path}"]`);
		if (enclosed) return JSON.parse(enclosed.textContent);

		const text = await persistently(() => readFile(path, (answer) => answer.text()));
		try {
			return JSON.parse(text);
		} catch (error) {
			throw new Error(`the file "${path}" is no JSON: ${(error as Error).message}`);
		}
	}
}
