import { Notes } from "./Notes";

/** From here down a record is written as a whole: a hero, a store, a list of tasks. */
const RECORD_DEPTH = 2;

/** The JSON text of a section of the save data. When the section changes, only the records that differ are written anew. */
export class SectionText {
	private text = "";
	private pieces: string[] = [];
	private count = 0;
	private isSame = true;
	private readonly records = new WeakMap<object, { notes: Notes; text: string }>();

	/** The section as it stands now; the very same text as long as nothing changes. */
	of(section: object): string {
		this.count = 0;
		this.isSame = true;
		this.write(section, 0);
		if (this.count < this.pieces.length) this.isSame = false;
		this.pieces.length = this.count;
		if (!this.isSame) this.text = this.pieces.join("");
		return this.text;
	}

	private write(value: unknown, depth: number): void {
		if (!isObject(value)) this.add(JSON.stringify(value) ?? "null");
		else if (depth === RECORD_DEPTH || !isObject(firstOf(value))) this.add(this.textOfRecord(value));
		else if (Array.isArray(value)) this.writeList(value, depth);
		else this.writeMap(value as Record<string, unknown>, depth);
	}

	private writeList(list: unknown[], depth: number): void {
		for (let i = 0; i < list.length; i++) {
			this.add(i === 0 ? "[" : ",");
			this.write(list[i], depth + 1);
		}
		this.add("]");
	}

	private writeMap(map: Record<string, unknown>, depth: number): void {
		let mark = "{";
		for (const key in map) {
			if (map[key] === undefined) continue;
			this.add(mark);
			this.add(JSON.stringify(key));
			this.add(":");
			this.write(map[key], depth + 1);
			mark = ",";
		}
		this.add("}");
	}

	private textOfRecord(value: object): string {
		const record = this.records.get(value) ?? { notes: new Notes(), text: "" };
		if (!record.notes.check(value)) {
			record.text = JSON.stringify(value);
			this.records.set(value, record);
		}
		return record.text;
	}

	private add(piece: string): void {
		if (this.pieces[this.count] !== piece) {
			this.pieces[this.count] = piece;
			this.isSame = false;
		}
		this.count++;
	}
}

function isObject(value: unknown): value is object {
	return typeof value === "object" && value !== null;
}

function firstOf(value: object): unknown {
	for (const key in value) return value[key as keyof typeof value];
	return undefined;
}
