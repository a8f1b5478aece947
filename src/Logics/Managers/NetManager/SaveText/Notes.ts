const LIST = Symbol("list");
const MAP = Symbol("map");
const END = Symbol("end");

/** Everything that stands in a record, in a row: the quickest way to see whether a later look finds the same. */
export class Notes {
	private notes: unknown[] = [];
	private place = 0;

	/** False for a record that differs from the last one; it takes its place. */
	check(record: object): boolean {
		this.place = 0;
		if (this.isSame(record) && this.place === this.notes.length) return true;

		this.notes = [];
		this.take(record);
		return false;
	}

	/** Runs over the whole save data at each request, so plain values are compared without a call. */
	private isSame(value: object): boolean {
		const { notes } = this;
		if (Array.isArray(value)) {
			if (notes[this.place++] !== LIST) return false;
			for (let i = 0; i < value.length; i++) {
				const entry = value[i];
				if (typeof entry === "object" && entry ? !this.isSame(entry) : notes[this.place++] !== entry) return false;
			}
		} else {
			if (notes[this.place++] !== MAP) return false;
			for (const key in value) {
				if (notes[this.place++] !== key) return false;
				const entry = (value as Record<string, unknown>)[key];
				if (typeof entry === "object" && entry ? !this.isSame(entry) : notes[this.place++] !== entry) return false;
			}
		}
		return notes[this.place++] === END;
	}

	private take(value: unknown): void {
		if (typeof value !== "object" || !value) {
			this.notes.push(value);
			return;
		}
		this.notes.push(Array.isArray(value) ? LIST : MAP);
		if (Array.isArray(value)) {
			for (const entry of value) this.take(entry);
		} else {
			for (const [key, entry] of Object.entries(value)) {
				this.notes.push(key);
				this.take(entry);
			}
		}
		this.notes.push(END);
	}
}
