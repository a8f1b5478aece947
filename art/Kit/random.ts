/** Returns a function that gives random numbers from 0 to 1. The same seed always gives the same numbers. */
export function random(seed: number): () => number {
	let state = Math.imul(seed, 2654435761) >>> 0 || 1;
	return () => {
		state ^= state << 13;
		state ^= state >>> 17;
		state ^= state << 5;
		state >>>= 0;
		return state / 4294967296;
	};
}
