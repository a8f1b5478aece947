import type { AudioOutput } from "../Platform/AudioOutput";
import type { Platform } from "../Platform/Platform";
import { appHost } from "./appHost";
import { BrowserClock } from "./BrowserClock";
import { BrowserDevice } from "./BrowserDevice";
import { BrowserFiles } from "./BrowserFiles";
import { BrowserHttp } from "./BrowserHttp";
import { BrowserKeyboard } from "./BrowserKeyboard";
import { BrowserPages } from "./BrowserPages";
import { BrowserSockets } from "./BrowserSockets";
import { storageOfPage } from "./storageOfPage";
import type { WorldOnPage } from "./WorldOnPage";

/** Returns the services of the browser for a game that fills the element `holder`. */
export function browserPlatform(holder: HTMLElement, world: WorldOnPage, audio: AudioOutput): Platform {
	return {
		clock: new BrowserClock(),
		random: Math.random,
		console,
		storage: storageOfPage(),
		device: new BrowserDevice(holder),
		files: new BrowserFiles(),
		audio,
		keyboard: new BrowserKeyboard(world),
		pages: new BrowserPages(world),
		http: new BrowserHttp(),
		sockets: new BrowserSockets(),
		host: appHost,
		scriptObject: (name) => (globalThis as Record<string, unknown>)[name],
		restart: () => location.reload(),
		whenPageIsUsed,
		exit: () => window.close(),
	};
}

/**
 * Calls the callback immediately if the page has the focus. Otherwise calls it when the page gets the focus, and also
 * at the next tap. The tap is needed because an app that contains the page may not report the focus.
 */
function whenPageIsUsed(callback: () => void): void {
	if (document.hasFocus()) callback();
	else for (const event of ["focus", "pointerdown"]) addEventListener(event, callback, { once: true });
}
