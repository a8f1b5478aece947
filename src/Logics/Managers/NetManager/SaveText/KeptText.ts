/**
 * The JSON text of a part of the save data. As long as nothing in the part changes it stays the very same; what does
 * change is written anew together with the objects around it, and nothing else.
 */
export class KeptText {
	text = "";
	private isList = false;
	/** It has names, not numbers, for keys. */
	private isRecord = false;
	/** What stood at each place: plain values as they were, objects and lists as their texts. */
	private readonly entries: unknown[] = [];
	/** The names of the places, unless it is a list. */
	private readonly keys: string[] = [];

	/** Brings the text up to date. Tells whether the part has changed, for it takes long to compare large texts. */
	update(part: object): boolean {
		return !this.isSame(part);
	}

	/**
	 * Runs over the whole save data at each request, so an entry that is what it was must cost next to nothing. The last
	 * two loops are one loop written twice: records are gone through faster by a loop that never meets a number for a key.
	 */
	private isSame(part: object): boolean {
		const { entries, keys } = this;
		const record = part as Record<string, unknown>;
		let isSame = this.text !== "" && Array.isArray(part) === this.isList;
		let place = 0;
		if (Array.isArray(part)) {
			for (; place < part.length; place++) {
				const entry = part[place];
				if (entry !== entries[place] && !this.isSameAt(place, entry)) isSame = false;
			}
		} else if (this.isRecord) {
			for (const key in record) {
				if (key !== keys[place]) isSame = this.makePlace(place, key);
				const entry = record[key];
				if (entry !== entries[place] && !this.isSameAt(place, entry)) isSame = false;
				place++;
			}
		} else {
			for (const key in record) {
				if (key !== keys[place]) isSame = this.makePlace(place, key);
				const entry = record[key];
				if (entry !== entries[place] && !this.isSameAt(place, entry)) isSame = false;
				place++;
			}
		}
		if (isSame && place === entries.length) return true;

		entries.length = place;
		this.write(part);
		return false;
	}

	/** For an entry that isn't the plain value that stood there before. */
	private isSameAt(place: number, entry: unknown): boolean {
		const kept = this.entries[place];
		if (typeof entry !== "object" || entry === null) {
			this.entries[place] = entry;
			return Object.is(entry, kept); // NaN too is what it was
		}
		if (kept instanceof KeptText) return kept.isSame(entry);

		const text = new KeptText();
		text.isSame(entry);
		this.entries[place] = text;
		return false;
	}

	/** The key is another than before: it is new, or those that stood before it have gone. */
	private makePlace(place: number, key: string): false {
		const { entries, keys } = this;
		const before = keys.indexOf(key, place);
		const gone = Math.max(0, before - place);
		const added = before < 0 ? [key] : [];
		keys.splice(place, gone, ...added);
		entries.splice(place, gone, ...added.map(() => undefined));
		return false;
	}

	private write(part: object): void {
		const { entries, keys } = this;
		this.isList = Array.isArray(part);
		keys.length = this.isList ? 0 : entries.length;
		this.isRecord = keys.length > 0 && Number.isNaN(Number(keys[0]));
		if (!entries.some((entry) => entry instanceof KeptText)) this.text = JSON.stringify(part);
		else if (this.isList) this.text = `[${Array.from(entries, textOf).join()}]`;
		else this.text = this.objectText();
	}

	private objectText(): string {
		let text = "";
		for (let place = 0; place < this.keys.length; place++) {
			const entry = this.entries[place];
			if (entry === undefined) continue; // as JSON does
			text += `${text && ","}${JSON.stringify(this.keys[place])}:${textOf(entry)}`;
		}
		return `{${text}}`;
	}
}

function textOf(entry: unknown): string {
	return entry instanceof KeptText ? entry.text : (JSON.stringify(entry) ?? "null");
}
