/** Texts that outlive the run, by key. Everything is synchronous; a full storage throws in `set`. */
export interface TextStorage {
	get(key: string): string | null;
	set(key: string, text: string): void;
	remove(key: string): void;
	clear(): void;
	keys(): string[];
}
