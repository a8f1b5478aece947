/**
 * The JSON text of a part of the save data. As long as nothing in the part changes it stays the very same; what does
 * change is written anew together with the objects around it, and nothing else.
 */
export class KeptText {
	text = "";
	private isList = false;
	/** What stood at each place: plain values as they were, objects and lists as their texts. */
	private readonly entries: unknown[] = [];
	/** The names of the places, unless it is a list. */
	private readonly keys: string[] = [];

	/** The text as the part stands now. */
	of(part: object): string {
		this.isSame(part);
		return this.text;
	}

	/** Runs over the whole save data at each request, so an entry that has stayed as it was must cost next to nothing. */
	private isSame(part: object): boolean {
		const { entries, keys } = this;
		let isSame = this.text !== "" && this.isList === Array.isArray(part);
		let place = 0;
		if (Array.isArray(part)) {
			for (; place < part.length; place++) {
				const entry = part[place];
				if (entry !== entries[place] && !this.isSameAt(place, entry)) isSame = false;
			}
		} else {
			for (const key in part) {
				if (key !== keys[place]) {
					this.makePlace(place, key);
					isSame = false;
				}
				const entry = part[key as keyof typeof part] as unknown;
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
		if (typeof entry !== "object" || entry === null) {
			this.entries[place] = entry;
			return false;
		}
		let kept = this.entries[place];
		if (!(kept instanceof KeptText)) {
			kept = new KeptText();
			this.entries[place] = kept;
		}
		return (kept as KeptText).isSame(entry);
	}

	/** Another key than before: those that stood before it have gone, or it is new. */
	private makePlace(place: number, key: string): void {
		const before = this.keys.indexOf(key, place);
		const added = before < 0 ? 1 : 0;
		const gone = before < 0 ? 0 : before - place;
		this.keys.splice(place, gone, ...Array<string>(added).fill(key));
		this.entries.splice(place, gone, ...Array(added));
	}

	private write(part: object): void {
		const { entries, keys } = this;
		this.isList = Array.isArray(part);
		keys.length = this.isList ? 0 : entries.length;
		if (!entries.some((entry) => entry instanceof KeptText)) this.text = JSON.stringify(part);
		else if (this.isList) this.text = `[${Array.from(entries, textOf).join()}]`;
		else this.text = this.mapText();
	}

	private mapText(): string {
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
