/** Largest depth of stored data that is read. Damaged data could have thousands of nested levels. */
const MAX_DEPTH = 20;

/**
 * Copies stored values into the record of a new player. If a value is missing or damaged, the new player's value stays.
 * Returns false if a value is damaged.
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
 * Returns whether a stored value may be written under this key. Inherited keys such as `__proto__` could change the
 * program itself.
 */
function isAllowedKey(fresh: object, key: string): boolean {
	if (Array.isArray(fresh)) return Number(key) <= fresh.length;
	return Object.prototype.propertyIsEnumerable.call(fresh, key) || !(key in fresh);
}

function isObject(value: unknown): value is object {
	return typeof value === "object" && value !== null;
}
