/** Stores texts by key. `set` throws if the storage is full. */
export interface TextStorage {
	get(key: string): string | null;
	set(key: string, text: string): void;
	remove(key: string): void;
	clear(): void;
	keys(): string[];
}
