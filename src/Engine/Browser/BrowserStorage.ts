/*
 * Stores texts in `localStorage`, where they survive a reload.
 */
import type { TextStorage } from "../Platform/TextStorage";

export class BrowserStorage implements TextStorage {
	get(key: string): string | null {
		return localStorage.getItem(key);
	}

	set(key: string, text: string): void {
		localStorage.setItem(key, text);
	}

	remove(key: string): void {
		localStorage.removeItem(key);
	}

	/**
	 * Also removes entries that other code of the same origin has stored.
	 */
	clear(): void {
		localStorage.clear();
	}

	keys(): string[] {
		return Object.keys(localStorage);
	}
}
