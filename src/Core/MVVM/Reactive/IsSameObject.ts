/** Returns whether two JSON values have the same content. The order of an object's fields matters too. */
export function IsSameObject(old: unknown, now: unknown): boolean {
	if (old === null || now === null || typeof old !== "object" || typeof now !== "object") {
		return (old ?? null) === (now ?? null);
	}
	const keys = Object.keys(old);
	const newKeys = Object.keys(now);
	return (
		keys.length === newKeys.length &&
		keys.every((key, i) => key === newKeys[i] && IsSameObject(old[key as never], now[key as never]))
	);
}
