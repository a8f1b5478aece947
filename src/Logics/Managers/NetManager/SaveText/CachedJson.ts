/** Keeps the JSON text of a part of the save data. To save time, unchanged objects keep their old text. */
export class CachedJson {
	text = "";
	private isList = false;
	/** True if the part is an object whose keys are names, not numbers. */
	private isRecord = false;
	/** Values of the part at the last update. Objects and lists are stored as `CachedJson`. */
	private readonly entries: unknown[] = [];
	/** Keys of the entries, in the same order. Empty if the part is a list. */
	private readonly keys: string[] = [];

	/** Updates the text and returns whether the part has changed. */
	update(part: object): boolean {
		return !this.updateAndCompare(part);
	}

	/**
	 * Updates the text and returns true if nothing has changed. There are two equal loops over objects on purpose: one
	 * for keys that are names, and one for keys that are numbers. This is faster.
	 */
	private updateAndCompare(part: object): boolean {
		const { entries, keys } = this;
		const record = part as Record<string, unknown>;
		let isSame = this.text !== "" && Array.isArray(part) === this.isList;
		let index = 0;
		if (Array.isArray(part)) {
			for (; index < part.length; index++) {
				const entry = part[index];
				if (entry !== entries[index] && !this.updateEntryAndCompare(index, entry)) isSame = false;
			}
		} else if (this.isRecord) {
			for (const key in record) {
				if (key !== keys[index]) isSame = this.correctKeys(index, key);
				const entry = record[key];
				if (entry !== entries[index] && !this.updateEntryAndCompare(index, entry)) isSame = false;
				index++;
			}
		} else {
			for (const key in record) {
				if (key !== keys[index]) isSame = this.correctKeys(index, key);
				const entry = record[key];
				if (entry !== entries[index] && !this.updateEntryAndCompare(index, entry)) isSame = false;
				index++;
			}
		}
		if (isSame && index === entries.length) return true;

		entries.length = index;
		this.write(part);
		return false;
	}

	/** Stores the new value of an entry and returns whether the entry is unchanged. */
	private updateEntryAndCompare(index: number, entry: unknown): boolean {
		const known = this.entries[index];
		if (typeof entry !== "object" || entry === null) {
			this.entries[index] = entry;
			return Object.is(entry, known); // `===` would report NaN as changed each time.
		}
		if (known instanceof CachedJson) return known.updateAndCompare(entry);

		const text = new CachedJson();
		text.updateAndCompare(entry);
		this.entries[index] = text;
		return false;
	}

	/** Corrects `keys` and `entries` after a key was added or deleted. `key` is now at `index`. Always returns false. */
	private correctKeys(index: number, key: string): false {
		const { entries, keys } = this;
		const before = keys.indexOf(key, index);
		const gone = Math.max(0, before - index);
		const added = before < 0 ? [key] : [];
		keys.splice(index, gone, ...added);
		entries.splice(index, gone, ...added.map(() => undefined));
		return false;
	}

	private write(part: object): void {
		const { entries, keys } = this;
		this.isList = Array.isArray(part);
		keys.length = this.isList ? 0 : entries.length;
		this.isRecord = keys.length > 0 && Number.isNaN(Number(keys[0]));
		if (!entries.some((entry) => entry instanceof CachedJson)) this.text = JSON.stringify(part);
		else if (this.isList) this.text = `[${Array.from(entries, textOf).join()}]`;
		else this.text = this.objectText();
	}

	private objectText(): string {
		let text = "";
		for (let index = 0; index < this.keys.length; index++) {
			const entry = this.entries[index];
			if (entry === undefined) continue; // JSON leaves out undefined values.
			text += `${text && ","}${JSON.stringify(this.keys[index])}:${textOf(entry)}`;
		}
		return `{${text}}`;
	}
}

function textOf(entry: unknown): string {
	return entry instanceof CachedJson ? entry.text : (JSON.stringify(entry) ?? "null");
}
