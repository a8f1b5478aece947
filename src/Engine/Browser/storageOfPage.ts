import { MemoryStorage } from "../Headless/MemoryStorage";
import type { TextStorage } from "../Platform/TextStorage";
import { BrowserStorage } from "./BrowserStorage";

/** A browser that blocks cookies, or an app around the page, may refuse to store anything: then the game lasts as long as its page. */
export function storageOfPage(): TextStorage {
	try {
		localStorage.getItem("");
		return new BrowserStorage();
	} catch (error) {
		console.error("Nothing that is played will be kept. Allow this page to store data.", error);
		return new MemoryStorage();
	}
}
