/** Milliseconds until the next try. */
const PAUSES = [500, 1000, 2000, 4000, 8000, 16_000];

/** A file beside the page. Rejects with its name when the server has none. */
export async function readFile<T>(file: string, take: (answer: Response) => Promise<T>): Promise<T> {
	const answer = await fetch(file);
	if (!answer.ok) throw new Error(`the file "${file}" cannot be read: ${answer.status}`);
	return take(answer);
}

/**
 * For files that nobody asks for twice. A phone that goes from one network to another loses all that is on its way: then
 * they are read again. What a server refuses is not.
 */
export async function persistently<T>(read: () => Promise<T>): Promise<T> {
	for (const pause of PAUSES) {
		try {
			return await read();
		} catch (error) {
			if (!(error instanceof TypeError)) throw error; // browsers tell a lost connection by this kind
		}
		await new Promise((goOn) => setTimeout(goOn, pause));
	}
	return read();
}
