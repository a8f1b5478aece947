/*
 * Keeps texts by key in a map, so they last only as long as the object.
 */
import type { TextStorage } from "../Platform/TextStorage";

export class MemoryStorage implements TextStorage {
	readonly texts = new Map<string, string>();

	constructor(texts: Record<string, string> = {}) {
		for (const [key, text] of Object.entries(texts)) this.set(key, text);
	}

	get(key: string): string | null {
		// Only a missing key gives null; a stored empty text is returned as it is.
		return this.texts.get(key) ?? null;
	}

	set(key: string, text: string): void {
		this.texts.set(key, text);
	}

	remove(key: string): void {
		this.texts.delete(key);
	}

	clear(): void {
		this.texts.clear();
	}

	keys(): string[] {
		return [...this.texts.keys()];
	}
}
