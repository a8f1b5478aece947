/** Pauses between the tries to read a file, in milliseconds. */
const RETRY_PAUSES = [500, 1000, 2000, 4000, 8000, 16_000];

/**
 * Reads a file from the folder of the page. `readBody` reads the content of the answer. Rejects with the name of the
 * file if the server does not send it.
 */
export async function readFile<T>(file: string, readBody: (answer: Response) => Promise<T>): Promise<T> {
	const answer = await fetch(file);
	if (!answer.ok) throw new Error(`the file "${file}" cannot be read: ${answer.status}`);
	return readBody(answer);
}

/**
 * Calls `read`. If the connection is lost, for example because a phone switches to another network, calls `read` again
 * after a pause. Does not try again if the server refuses the file. Meant for files that the game requests only once.
 */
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
