import { Application } from "pixi.js";

declare global {
	interface Window {
		/** Time from opening the page until its content is drawn, in milliseconds. */
		opened: Promise<number>;
	}
}

/** Draws an empty picture with PixiJS. Returns the time since the page was opened, in milliseconds. */
async function open(): Promise<number> {
	const app = new Application();
	await app.init({ resizeTo: window });
	document.body.append(app.canvas);
	app.render();
	return performance.now();
}

window.opened = open();
