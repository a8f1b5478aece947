/** Reads what the asset build has made, by its path below the built folder. */
export interface Files {
	/** Rejects with the path in the message when the file is missing or no JSON. */
	readJson<T>(path: string): Promise<T>;
}
