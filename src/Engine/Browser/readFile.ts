/** Pauses between the tries to read a file, in milliseconds. */
const RETRY_PAUSES = [500, 1000, 2000, 4000, 8000, 16_000];

/** Reads a file from the server. `readBody` reads the content of the answer. Rejects if the file cannot be read. */
export async function readFile<T>(file: string, readBody: (answer: Response) => Promise<T>): Promise<T> {
	const answer = await fetch(file);
	if (!answer.ok) throw new Error(`the file "${file}" cannot be read: the server answered ${answer.status}`);
	return readBody(answer);
}

/** Calls `read` and returns its result. Tries again several times if the connection is lost. */
export async function retryIfOffline<T>(read: () => Promise<T>): Promise<T> {
	for (const pause of RETRY_PAUSES) {
		try {
			return await read();
		} catch (error) {
			if (!(error instanceof TypeError)) throw error; // Browsers report a lost connection as a TypeError.
		}
		await new Promise((resolve) => setTimeout(resolve, pause));
	}
	return read();
}
