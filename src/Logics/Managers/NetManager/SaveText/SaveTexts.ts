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
		for (const name in data) texts[name as SectionName] = this.sectionOf(name).of(data[name as SectionName]);
		return texts;
	}

	private sectionOf(name: string): KeptText {
		const known = this.sections.get(name);
		if (known) return known;

		const section = new KeptText();
		this.sections.set(name, section);
		return section;
	}
}

/** The names of the sections whose texts differ. */
export function changedSections(before: Texts, after: Texts): SectionName[] {
	return (Object.keys(after) as SectionName[]).filter((name) => after[name] !== before[name]);
}

/** Copies of the sections, all or some. Each is made when it is first read, for most readers want one of many. */
export function copyOf(texts: Texts, names?: readonly SectionName[]): Partial<ServerStorageData> {
	const copies: Partial<Record<SectionName, object>> = {};
	const read = (all: Texts, name: SectionName) => {
		const text = all[name];
		if (text) copies[name] ??= JSON.parse(text);
		return copies[name];
	};
	const chosen = names ? Object.fromEntries(names.map((name) => [name, texts[name]])) : texts;
	return new Proxy(chosen, { get: read }) as Partial<ServerStorageData>;
}
