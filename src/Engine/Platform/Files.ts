/**
 * Reads files of the built game. Paths are relative to the folder of the built game. In a browser, a path can also be a
 * web address.
 */
export interface Files {
	/** Reads and parses a JSON file. Rejects if the file cannot be read or contains no valid JSON. */
	readJson<T>(path: string): Promise<T>;
}
