/*
 * Provides `window.timeFrames`, which times frames with 10,000 moving sprites. The address decides
 * who draws them: PixiJS alone with the hash `#bare`, otherwise the engine. Both ways use the same
 * movement, sprite size and pixels, so that their times can be compared.
 */
import { BufferImageSource, Container, Sprite as PixiSprite, Texture as PixiTexture, WebGLRenderer } from "pixi.js";
import { BrowserAudio } from "@/Engine/Browser/Audio/BrowserAudio";
import { browserPlatform } from "@/Engine/Browser/browserPlatform";
import { WorldOnPage } from "@/Engine/Browser/WorldOnPage";
import { Engine } from "@/Engine/Engine";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { PixiDrawing } from "@/Engine/Pixi/PixiDrawing";
import { Component } from "@/Engine/Scene/Component";
import { Node } from "@/Engine/Scene/Node";

declare global {
	interface Window {
		/** Moves and draws all sprites `count` times. Returns the time of each frame, in milliseconds. */
		timeFrames(count: number): Promise<number[]>;
	}
}

const SPRITES = 10_000;
/** Width and height of each sprite, in pixels. Without a graphics card, larger sprites would take long to draw. */
const SIZE = 1;
/**
 * Four bytes for each pixel, so 4 bytes in all at the present size.
 */
const PIXELS = new Uint8Array(SIZE * SIZE * 4).fill(200);
const SCREEN = { width: 375, height: 667 };

/** Movement of a sprite that turns back at the edges of `SCREEN`. */
class Flight {
	/**
	 * Between -2 and 2 pixels per frame. The speed ignores the frame's duration, so slow frames do
	 * not change the movement.
	 */
	private speedX = Math.random() * 4 - 2;
	private speedY = Math.random() * 4 - 2;

	/**
	 * Asks only for `x` and `y`, so that it can move both PixiJS sprites and engine nodes.
	 */
	move(thing: { x: number; y: number }): void {
		const x = thing.x + this.speedX;
		const y = thing.y + this.speedY;
		// Only the speed turns here; the position beyond the edge is still stored. With a speed of
		// 2, x goes from 374 to 376, and the next frame brings it back to 374.
		if (x < 0 || x > SCREEN.width) this.speedX = -this.speedX;
		if (y < 0 || y > SCREEN.height) this.speedY = -this.speedY;
		thing.x = x;
		thing.y = y;
	}
}

class Flying extends Component {
	private readonly flight = new Flight();

	override update(): void {
		this.flight.move(this.node);
	}
}

async function bareFrame(): Promise<() => void> {
	const renderer = new WebGLRenderer();
	await renderer.init(SCREEN);
	const stage = new Container();
	const texture = new PixiTexture({ source: new BufferImageSource({ resource: PIXELS, width: SIZE, height: SIZE }) });
	const flights = Array.from({ length: SPRITES }, () => {
		const sprite = new PixiSprite({ texture, anchor: 0.5 });
		sprite.position.set(Math.random() * SCREEN.width, Math.random() * SCREEN.height);
		stage.addChild(sprite);
		return { sprite, flight: new Flight() };
	});
	return () => {
		for (const { sprite, flight } of flights) flight.move(sprite);
		renderer.render(stage);
	};
}

async function engineFrame(): Promise<() => void> {
	const holder = document.getElementById("game") as HTMLElement;
	const platform = browserPlatform(holder, new WorldOnPage(holder), new BrowserAudio());
	const engine = new Engine(platform);
	const drawing = new PixiDrawing(document.createElement("canvas"), platform.device);
	// The drawing must be ready before the engine shows it.
	await drawing.ready;
	engine.show(drawing);
	const picture = new Picture(new Texture(SIZE, SIZE, PIXELS));
	for (let i = 0; i < SPRITES; i++) {
		const node = new Node();
		node.setPosition(Math.random() * SCREEN.width, Math.random() * SCREEN.height);
		node.setSize(SIZE, SIZE);
		node.addComponent(Sprite).picture = picture;
		node.addComponent(Flying);
		node.setParent(engine.scene.root);
	}
	return () => {
		engine.beginFrame(1 / 60);
		engine.finishFrame(1 / 60);
	};
}

/**
 * Setup starts once, when the page loads. Later calls of `timeFrames` go on with the same sprites.
 */
const frame = location.hash === "#bare" ? bareFrame() : engineFrame();

window.timeFrames = async (count) => {
	const draw = await frame;
	const times: number[] = [];
	while (times.length < count) {
		// Waits outside the measured span, so that the time between browser frames does not count.
		await new Promise(requestAnimationFrame);
		const start = performance.now();
		draw();
		times.push(performance.now() - start);
	}
	return times;
};
