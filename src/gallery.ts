import { showList } from "./Gallery/showList";
import { showPrefab } from "./Gallery/showPrefab";

/** `gallery.html?prefab=resources/Windows/WinShop` shows that prefab alone; without one there is a list of all. */
const holder = document.getElementById("game") as HTMLElement;
const prefab = new URL(location.href).searchParams.get("prefab");
if (prefab) await showPrefab(holder, prefab);
else showList(holder);
