/**
 * Deepest level of nested objects and lists that is read from stored data. Real save data has fewer levels, but a
 * damaged text could have thousands.
 */
const MAX_DEPTH = 20;

/**
 * Copies stored values into the record of a new player, in place. If a stored value is missing or null, or has the
 * wrong type, the new player's value stays. Lists are merged entry by entry. Returns false if a stored value other than
 * null could not be used.
 */
export function RecoverData(stored: unknown, fresh: object, depth = 0): boolean {
	if (!isObject(stored)) return stored === undefined || stored === null;
	if (depth > MAX_DEPTH) return false;

	let isComplete = true;
	for (const [key, value] of Object.entries(stored)) {
		if (!isAllowedKey(fresh, key) || !recoverEntry(fresh as Entries, key, value, depth)) isComplete = false;
	}
	return isComplete;
}

type Entries = Record<string, unknown>;

function recoverEntry(fresh: Entries, key: string, stored: unknown, depth: number): boolean {
	const present = fresh[key] ?? null;
	if (stored === null) {
		fresh[key] = present;
		return true;
	}
	if (present !== null && typeof present !== typeof stored) return false;
	if (!isObject(stored)) {
		fresh[key] = stored;
		return true;
	}
	if (present === null) fresh[key] = Array.isArray(stored) ? [] : {};
	return RecoverData(stored, fresh[key] as object, depth + 1);
}

/**
 * Returns whether a stored value may be written under this key. Refuses inherited keys such as `__proto__`, because a
 * damaged text could change the program itself through such keys. Also refuses list indexes that would leave a gap.
 */
function isAllowedKey(fresh: object, key: string): boolean {
	if (Array.isArray(fresh)) return Number(key) <= fresh.length;
	return Object.prototype.propertyIsEnumerable.call(fresh, key) || !(key in fresh);
}

function isObject(value: unknown): value is object {
	return typeof value === "object" && value !== null;
}
