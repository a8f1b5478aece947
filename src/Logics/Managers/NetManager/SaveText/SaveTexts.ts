import type { ServerStorageData } from "../NetDataStructure";
import { KeptText } from "./KeptText";

type SectionName = keyof ServerStorageData & string;
/** Sections of the save data as JSON texts. */
export type Texts = Partial<Record<SectionName, string>>;

/** The save data as texts, one a section. A section that has not changed since the last look keeps its text. */
export class SaveTexts {
	private readonly sections = new Map<SectionName, KeptText>();
	/** The sections as they stood at the last look. The next change makes another record. */
	texts: Texts = {};

	/** Looks at all sections, or some. Gives the names of those that have changed since the last look. */
	GetChangeDateKeys(data: ServerStorageData, names = Object.keys(data) as SectionName[]): SectionName[] {
		const changed = names.filter((name) => this.sectionOf(name).update(data[name]));
		if (changed.length > 0) this.texts = { ...this.texts };
		for (const name of changed) this.texts[name] = this.sectionOf(name).text;
		return changed;
	}

	private sectionOf(name: SectionName): KeptText {
		const known = this.sections.get(name);
		if (known) return known;

		const section = new KeptText();
		this.sections.set(name, section);
		return section;
	}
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
