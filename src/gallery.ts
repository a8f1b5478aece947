import { showList } from "./Gallery/showList";
import { showPrefab } from "./Gallery/showPrefab";

/**
 * Page for developers. `gallery.html?prefab=resources/Windows/WinShop` shows a single prefab.
 * `gallery.html?window=WinShop&data=5` starts the game and opens the window. `data` is the window's data as JSON.
 * Without `prefab` and `window`, the page lists all prefabs.
 */
const holder = document.getElementById("game") as HTMLElement;
const parameters = new URL(location.href).searchParams;
const [prefab, window, data] = ["prefab", "window", "data"].map((name) => parameters.get(name));
if (prefab) await showPrefab(holder, prefab);
else if (window) {
	// loaded only to show a window, because the rest of the gallery does not need this module
	const { showWindow } = await import("./Gallery/showWindow");
	await showWindow(holder, window, data ? JSON.parse(data) : undefined);
} else showList(holder);
