import { MemoryStorage } from "../Headless/MemoryStorage";
import type { TextStorage } from "../Platform/TextStorage";
import { BrowserStorage } from "./BrowserStorage";

/**
 * Returns the browser's storage. If the page is not allowed to store data, returns a storage in memory. The player's
 * progress is then lost when the page is closed.
 */
export function storageOfPage(): TextStorage {
	try {
		localStorage.getItem("");
		return new BrowserStorage();
	} catch (error) {
		console.error("The player's progress will be lost when this page is closed. Allow this page to store data.", error);
		return new MemoryStorage();
	}
}
