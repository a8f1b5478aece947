/**
 * The JSON text of a part of the save data. As long as nothing in the part changes it stays the very same; what does
 * change is written anew together with the objects around it, and nothing else.
 *
 * It runs over the whole save data at each request, so what has stayed as it was must cost next to nothing.
 */
export class KeptText {
	/** Empty: it must be written. */
	text = "";
	private isList = false;
	private isRecord = false;
	/** What stood at each place: plain values as they were, objects and lists as their texts. */
	private readonly entries: unknown[] = [];
	/** The names of the places, unless it is a list. */
	private readonly keys: string[] = [];

	/** The text as the part stands now. */
	of(part: object): string {
		this.isSame(part);
		return this.text;
	}

	private isSame(part: object): boolean {
		if (Array.isArray(part) !== this.isList) {
			this.isList = !this.isList;
			this.text = "";
		}
		const isSame = this.isList ? this.isSameList(part as unknown[]) : this.isSameObject(part);
		if (isSame && this.text) return true;

		this.write(part);
		return false;
	}

	private isSameList(list: readonly unknown[]): boolean {
		const { entries } = this;
		let isSame = list.length === entries.length;
		if (!isSame) entries.length = list.length;
		for (let place = 0; place < list.length; place++) {
			const entry = list[place];
			if (entry !== entries[place] && !this.isSameAt(place, entry)) isSame = false;
		}
		return isSame;
	}

	/** Two loops for one thing: that over records is fast only as long as it never meets an object whose keys are numbers. */
	private isSameObject(part: object): boolean {
		let isSame = true;
		let place = 0;
		if (this.isRecord) for (const key in part) isSame = this.isSameNamed(place++, key, part[key as keyof typeof part]) && isSame;
		else for (const key in part) isSame = this.isSameNamed(place++, key, part[key as keyof typeof part]) && isSame;
		if (place === this.entries.length) return isSame;

		this.entries.length = place;
		this.keys.length = place;
		return false;
	}

	private isSameNamed(place: number, key: string, entry: unknown): boolean {
		if (key !== this.keys[place]) this.makePlace(place, key);
		return entry === this.entries[place] || this.isSameAt(place, entry);
	}

	/** For an entry that isn't the plain value that stood there before. */
	private isSameAt(place: number, entry: unknown): boolean {
		const kept = this.entries[place];
		if (typeof entry !== "object" || entry === null) this.entries[place] = entry;
		else if (kept instanceof KeptText) return kept.isSame(entry);
		else {
			const text = new KeptText();
			text.isSame(entry);
			this.entries[place] = text;
		}
		return false;
	}

	/** There is another key than before: those that stood before it have gone, or it is new. */
	private makePlace(place: number, key: string): void {
		const before = this.keys.indexOf(key, place);
		if (before < 0) {
			this.keys.splice(place, 0, key);
			this.entries.splice(place, 0, undefined);
		} else {
			this.keys.splice(place, before - place);
			this.entries.splice(place, before - place);
		}
		this.text = "";
	}

	private write(part: object): void {
		const { entries, keys } = this;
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
