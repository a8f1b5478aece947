import type { Files } from "../Platform/Files";

/** The built folder lies beside the page. The page itself may hold files that are needed at once. */
export class BrowserFiles implements Files {
	async readJson<T>(path: string): Promise<T> {
		const enclosed = document.querySelector(`script[data-file="${path}"]`);
		if (enclosed) return JSON.parse(enclosed.textContent);

		const answer = await fetch(path);
		if (!answer.ok) throw new Error(`the file "${path}" cannot be read: ${answer.status}`);
		try {
			return await answer.json();
		} catch (error) {
			throw new Error(`the file "${path}" is no JSON: ${(error as Error).message}`);
		}
	}
}
