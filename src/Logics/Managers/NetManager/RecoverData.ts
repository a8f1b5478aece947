/** No save data lies deeper; a damaged text must not lead on without end. */
const DEEPEST = 20;

/**
 * Merges what was saved into what a new player has, in place: what was not saved, and what is of another kind than it
 * should be, stays as a new player has it. Lists merge by their places. False when something saved was left out.
 */
export function RecoverData(stored: unknown, fresh: object, depth = 0): boolean {
	if (!isObject(stored)) return stored === undefined || stored === null;
	if (depth > DEEPEST) return false;

	let isWhole = true;
	for (const [key, value] of Object.entries(stored)) {
		if (!canHold(fresh, key) || !recoverEntry(fresh as Entries, key, value, depth)) isWhole = false;
	}
	return isWhole;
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

/** A damaged text may name what belongs to every object or list, and reach into the program through it. */
function canHold(fresh: object, key: string): boolean {
	if (Array.isArray(fresh)) return Number(key) <= fresh.length;
	return Object.prototype.propertyIsEnumerable.call(fresh, key) || !(key in fresh);
}

function isObject(value: unknown): value is object {
	return typeof value === "object" && value !== null;
}
