import type { ServerStorageData } from "../NetDataStructure";
import { KeptText } from "./KeptText";

type SectionName = keyof ServerStorageData & string;
/** Sections of the save data as JSON texts. */
export type Texts = Partial<Record<SectionName, string>>;

/** The save data as texts, one a section. A section that has not changed since the last time keeps its text. */
export class SaveTexts {
	private readonly sections = new Map<string, KeptText>();

	of(data: ServerStorageData): Texts {
		const texts: Texts = {};
		for (const [name, section] of Object.entries(data)) texts[name as SectionName] = this.sectionOf(name).of(section);
		return texts;
	}

	private sectionOf(name: string): KeptText {
		const section = this.sections.get(name) ?? new KeptText();
		this.sections.set(name, section);
		return section;
	}
}

/** The names of the sections whose texts differ. */
export function changedSections(before: Texts, after: Texts): SectionName[] {
	return (Object.keys(after) as SectionName[]).filter((name) => after[name] !== before[name]);
}

/** Copies of the sections. Each is made when it is first read, for most readers want one of many. */
export function copyOf(texts: Texts, names = Object.keys(texts) as SectionName[]): Partial<ServerStorageData> {
	const copies = {};
	for (const name of names) {
		let copy: unknown;
		const get = () => {
			copy ??= JSON.parse(texts[name] as string);
			return copy;
		};
		Object.defineProperty(copies, name, { get, enumerable: true });
	}
	return copies;
}
