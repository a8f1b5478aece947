import { showList } from "./Gallery/showList";
import { showPrefab } from "./Gallery/showPrefab";

/**
 * Page for developers that shows a single prefab or window.
 * `gallery.html?prefab=resources/Windows/WinShop` shows only this prefab. `gallery.html?window=WinShop&data=5` opens
 * the window as players see it, with this data. Without these parameters, the page shows a list of all prefabs.
 */
const holder = document.getElementById("game") as HTMLElement;
const parameters = new URL(location.href).searchParams;
const [prefab, window, data] = ["prefab", "window", "data"].map((name) => parameters.get(name));
if (prefab) await showPrefab(holder, prefab);
else if (window) {
	// loaded only here, because this module imports the whole game
	const { showWindow } = await import("./Gallery/showWindow");
	await showWindow(holder, window, data ? JSON.parse(data) : undefined);
} else showList(holder);
