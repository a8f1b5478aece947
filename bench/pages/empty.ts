import { Application } from "pixi.js";

declare global {
	interface Window {
		/** Milliseconds from opening the page to the first picture. */
		opened: Promise<number>;
	}
}

/** The least that any page drawn by PixiJS needs. */
async function open(): Promise<number> {
	const app = new Application();
	await app.init({ resizeTo: window });
	document.body.append(app.canvas);
	app.render();
	return performance.now();
}

window.opened = open();
