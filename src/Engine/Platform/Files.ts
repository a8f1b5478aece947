/** Reads files of the built game. Paths are relative to the folder of the built game. */
export interface Files {
	/**
	 * Reads and parses a JSON file. Rejects if the file is missing or contains no valid JSON. The error message contains
	 * the path.
	 */
	readJson<T>(path: string): Promise<T>;
}
