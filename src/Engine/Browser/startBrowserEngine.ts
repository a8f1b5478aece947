import type { Content } from "../Assets/Content";
import { Engine } from "../Engine";
import { MemoryStorage } from "../Headless/MemoryStorage";
import { logFailure } from "../Log";
import { PixiDrawing } from "../Pixi/PixiDrawing";
import { visibleSize } from "../Scene/VisibleSize";
import { BrowserAudio } from "./Audio/BrowserAudio";
import { listenToApp } from "./appHost";
import { browserPlatform } from "./browserPlatform";
import { FrameLoop } from "./FrameLoop";
import { listenToPointers } from "./listenToPointers";
import { restartAfterUpdate } from "./restartAfterUpdate";
import { WorldOnPage } from "./WorldOnPage";

/**
 * Starts the engine and fills the element `holder` with the game. The first frame runs after the returned promise has
 * resolved. `prepare` can load assets while the renderer starts.
 */
export async function startBrowserEngine(
	holder: HTMLElement,
	content?: Content,
	prepare?: (engine: Engine) => Promise<unknown>,
): Promise<Engine> {
	const world = new WorldOnPage(holder);
	const audio = new BrowserAudio();
	const platform = browserPlatform(holder, world, audio);
	const engine = new Engine(platform, content);
	listenToApp(engine.nativeEvents);
	window.addEventListener("unhandledrejection", ({ reason }) => logFailure("a promise without a handler", reason));
	// A restart would delete progress that is only in memory.
	if (!(platform.storage instanceof MemoryStorage)) restartAfterUpdate(platform.restart);

	const canvas = document.createElement("canvas");
	canvas.style.display = "block";
	const drawing = new PixiDrawing(canvas, platform.device);
	engine.show(drawing);
	await Promise.all([drawing.ready, prepare?.(engine)]);
	new ResizeObserver(() => {
		engine.scene.resize(visibleSize(platform.device.screen));
		engine.drawing?.resize();
	}).observe(holder);

	listenToPointers(holder, world, engine.touches);
	const loop = new FrameLoop(engine);
	addCanvasAfterFirstFrame(engine, holder, canvas);
	document.addEventListener("visibilitychange", () => {
		if (document.hidden) {
			audio.suspend();
			engine.appEvents.emit("hide");
		} else {
			loop.skipHiddenTime();
			audio.resume();
			engine.appEvents.emit("show");
		}
	});
	return engine;
}

/** Adds the canvas to the page in the second frame, because the first frame is usually still empty. */
async function addCanvasAfterFirstFrame(
	{ waits }: Engine,
	holder: HTMLElement,
	canvas: HTMLCanvasElement,
): Promise<void> {
	await waits.nextFrame();
	await waits.nextFrame();
	holder.append(canvas);
}
