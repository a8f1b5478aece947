import { showList } from "./Gallery/showList";
import { showPrefab } from "./Gallery/showPrefab";

/**
 * `gallery.html?prefab=resources/Windows/WinShop` shows that prefab alone, `gallery.html?window=WinShop&data=5` the window
 * as players see it, opened with that data. Without either there is a list of all prefabs.
 */
const holder = document.getElementById("game") as HTMLElement;
const wanted = new URL(location.href).searchParams;
const [prefab, window, data] = ["prefab", "window", "data"].map((name) => wanted.get(name));
if (prefab) await showPrefab(holder, prefab);
else if (window) {
	const { showWindow } = await import("./Gallery/showWindow"); // brings the whole game
	await showWindow(holder, window, data ? JSON.parse(data) : undefined);
} else showList(holder);
