import { Container, DefaultBatcher, extensions, WebGLRenderer } from "pixi.js";
import type { Drawing } from "../Drawing";
import { Texture } from "../Pictures/Texture";
import type { Device } from "../Platform/Device";
import type { Node } from "../Scene/Node";
import { visibleSize } from "../Scene/VisibleSize";
import type { Font } from "../Text/Font";
import { Glyphs } from "./Glyphs/Glyphs";
import { Images } from "./Images";
import { loadFont } from "./loadFont";
import { NodePipe } from "./NodePipe";
import { ViewPainter } from "./ViewPainter";
import { Views } from "./Views";

/** Highest resolution of the canvas, in pixels per design unit. Most pictures have a lower resolution. */
const MAX_DETAIL = 2;

/** Draws the scene on a canvas. */
export class PixiDrawing implements Drawing {
	private readonly stage = new Container();
	private readonly images = new Images();
	private readonly glyphs = new Glyphs();
	private readonly views = new Views(new ViewPainter(this.images, this.glyphs), this.glyphs);
	private root: Node | null = null;
	private isOutdated = false;

	private readonly renderer = new WebGLRenderer();
	/** Resolves when the renderer is ready to draw. `load` may be called earlier. */
	readonly ready: Promise<void>;

	constructor(
		canvas: HTMLCanvasElement,
		private readonly device: Device,
	) {
		this.ready = this.begin(canvas);
	}

	async load(asset: Texture | Font): Promise<void> {
		if (!(asset instanceof Texture)) return loadFont(asset);

		const image = await this.images.load(asset);
		await this.ready;
		// Sends the image to the graphics card now. Otherwise the first frame that shows the image would be delayed.
		if (image) this.renderer.texture.initSource(image);
	}

	/** Draws the scene if something has changed. Otherwise the canvas keeps showing the last frame. */
	draw(root: Node, changed: readonly Node[]): void {
		if (changed.length === 0 && !this.isOutdated) return;

		this.isOutdated = false;
		if (root !== this.root) {
			this.root = root;
			this.stage.removeChildren();
			this.stage.addChild(this.views.updateTree(root));
		}
		for (const node of changed) this.views.update(node);
		if (this.glyphs.isFull) {
			this.glyphs.reset();
			this.views.updateTree(root);
			this.glyphs.updatePageLimit();
		}
		this.glyphs.upload(this.renderer);
		this.renderer.render(this.stage);
	}

	forget(node: Node): void {
		this.views.forget(node);
	}

	repaint(): void {
		this.isOutdated = true;
		this.glyphs.reset();
		if (this.root) this.views.updateTree(this.root);
	}

	resize(): void {
		const { screen, pixelRatio } = this.device;
		const scale = screen.width / visibleSize(screen).width;
		const detail = Math.min(scale * pixelRatio, MAX_DETAIL);
		this.renderer.resize(screen.width, screen.height, detail / scale);
		// The origin of the scene is the lower left corner of the screen; the renderer's origin is the upper left corner.
		this.stage.position.set(0, screen.height);
		this.stage.scale.set(scale);
		this.glyphs.scale = detail;
		this.repaint();
	}

	destroy(): void {
		this.renderer.destroy();
	}

	private async begin(canvas: HTMLCanvasElement): Promise<void> {
		// Starting the renderer blocks the browser for a moment. This pause lets the browser send waiting requests first.
		await new Promise((resolve) => setTimeout(resolve));
		extensions.add(NodePipe);
		// The library does not need to load more modules, because all needed modules are imported above.
		await this.renderer.init({ canvas, manageImports: false, autoDensity: true, backgroundAlpha: 0 });
		// Compiles the shader now. Otherwise the first frame would be delayed.
		const { shader } = new DefaultBatcher({ maxTextures: this.renderer.limits.maxBatchableTextures });
		this.renderer.shader.bind(shader, true);
		this.resize();
	}
}
