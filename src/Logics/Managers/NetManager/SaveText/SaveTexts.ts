import type { ServerStorageData } from "../NetDataStructure";
import { CachedJson } from "./CachedJson";

type SectionName = keyof ServerStorageData & string;
/** JSON texts of the sections, by the section's name. */
export type Texts = Partial<Record<SectionName, string>>;

/** Keeps the JSON text of each section of the save data, and finds the sections that have changed. */
export class SaveTexts {
	private readonly sections = new Map<SectionName, CachedJson>();
	/**
	 * Texts of the sections at the last search for changes. A change replaces this object, so callers can keep the old
	 * texts.
	 */
	texts: Texts = {};

	/**
	 * Returns the names of the sections that have changed since the last search. `names` limits the search to some
	 * sections.
	 */
	GetChangeDateKeys(data: ServerStorageData, names = Object.keys(data) as SectionName[]): SectionName[] {
		const changed = names.filter((name) => this.sectionOf(name).update(data[name]));
		if (changed.length > 0) this.texts = { ...this.texts };
		for (const name of changed) this.texts[name] = this.sectionOf(name).text;
		return changed;
	}

	private sectionOf(name: SectionName): CachedJson {
		const known = this.sections.get(name);
		if (known) return known;

		const section = new CachedJson();
		this.sections.set(name, section);
		return section;
	}
}

/** Returns copies of the sections. Each section is copied only when it is read, because copying takes time. */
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
