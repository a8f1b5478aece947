const LIST = Symbol("list");
const MAP = Symbol("map");
const END = Symbol("end");

/** Everything that stands in a record, in a row: the quickest way to see whether a later look finds the same. */
export class Notes {
	private readonly notes: unknown[] = [];
	private count = 0;
	private isSame = true;

	/** False for a record that differs from the last one; it takes its place. */
	check(record: object): boolean {
		this.count = 0;
		this.isSame = true;
		this.read(record);
		if (this.count < this.notes.length) this.isSame = false;
		this.notes.length = this.count;
		return this.isSame;
	}

	private read(value: unknown): void {
		if (typeof value !== "object" || value === null) {
			this.note(value);
		} else if (Array.isArray(value)) {
			this.note(LIST);
			for (let i = 0; i < value.length; i++) this.read(value[i]);
			this.note(END);
		} else {
			this.note(MAP);
			for (const key in value) {
				this.note(key);
				this.read(value[key as keyof typeof value]);
			}
			this.note(END);
		}
	}

	private note(value: unknown): void {
		if (this.notes[this.count] !== value) {
			this.notes[this.count] = value;
			this.isSame = false;
		}
		this.count++;
	}
}
