import type { Content } from "../Assets/Content";
import { Engine } from "../Engine";
import { logFailure } from "../Log";
import { PixiDrawing } from "../Pixi/PixiDrawing";
import { visibleSize } from "../Scene/VisibleSize";
import { BrowserAudio } from "./Audio/BrowserAudio";
import { listenToApp } from "./appHost";
import { browserPlatform } from "./browserPlatform";
import { FrameLoop } from "./FrameLoop";
import { listenToPointers } from "./listenToPointers";
import { WorldOnPage } from "./WorldOnPage";

/**
 * Runs the engine in the element, as large as that is. The first frame comes after this has resolved.
 * `prepare` loads what that frame needs, while the renderer starts.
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
	window.addEventListener("unhandledrejection", ({ reason }) => logFailure("a promise that nobody awaits", reason));

	const canvas = document.createElement("canvas");
	canvas.style.display = "block";
	const drawing = new PixiDrawing(canvas, platform.device);
	engine.show(drawing);
	await Promise.all([drawing.beginning, prepare?.(engine)]);
	new ResizeObserver(() => {
		engine.scene.resize(visibleSize(platform.device.screen));
		engine.drawing?.resize();
	}).observe(holder);

	listenToPointers(holder, world, engine.touches);
	const loop = new FrameLoop(engine);
	showSoon(engine, holder, canvas);
	document.addEventListener("visibilitychange", () => {
		if (document.hidden) {
			audio.suspend();
			engine.appEvents.emit("hide");
		} else {
			loop.skipTimeAway();
			audio.resume();
			engine.appEvents.emit("show");
		}
	});
	return engine;
}

/** The first frame only starts the scene. Browsers without a graphics card would take long to show its empty picture. */
async function showSoon({ waits }: Engine, holder: HTMLElement, canvas: HTMLCanvasElement): Promise<void> {
	await waits.nextFrame();
	await waits.nextFrame();
	holder.append(canvas);
}
