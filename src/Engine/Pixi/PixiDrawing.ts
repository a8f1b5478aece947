import { Container, extensions, WebGLRenderer } from "pixi.js";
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

/** Pixels per design unit. The pictures have no more detail than this, whatever the screen can show. */
const MOST_DETAIL = 2;

/** Draws the scene on a canvas. */
export class PixiDrawing implements Drawing {
	private readonly stage = new Container();
	private readonly images = new Images();
	private readonly glyphs = new Glyphs();
	private readonly views = new Views(new ViewPainter(this.images, this.glyphs), this.glyphs);
	private root: Node | null = null;

	private constructor(
		private readonly renderer: WebGLRenderer,
		private readonly device: Device,
	) {
		this.resize();
	}

	static async on(canvas: HTMLCanvasElement, device: Device): Promise<PixiDrawing> {
		extensions.add(NodePipe);
		const renderer = new WebGLRenderer();
		// All that is needed is imported above; what the library would load by itself stays away.
		await renderer.init({ canvas, manageImports: false, autoDensity: true, backgroundAlpha: 0 });
		return new PixiDrawing(renderer, device);
	}

	load(asset: Texture | Font): Promise<void> {
		return asset instanceof Texture ? this.images.load(asset) : loadFont(asset);
	}

	draw(root: Node, changed: readonly Node[]): void {
		if (root !== this.root) {
			this.root = root;
			this.stage.removeChildren();
			this.stage.addChild(this.views.appear(root));
		}
		for (const node of changed) this.views.follow(node);
		if (this.glyphs.isFull) {
			this.glyphs.reset();
			this.views.appear(root);
			this.glyphs.grantSpace();
		}
		this.glyphs.upload(this.renderer);
		this.renderer.render(this.stage);
	}

	forget(node: Node): void {
		this.views.forget(node);
	}

	resize(): void {
		const { screen, pixelRatio } = this.device;
		const scale = screen.width / visibleSize(screen).width;
		const detail = Math.min(scale * pixelRatio, MOST_DETAIL);
		this.renderer.resize(screen.width, screen.height, detail / scale);
		// The world begins in the lower left corner.
		this.stage.position.set(0, screen.height);
		this.stage.scale.set(scale);
		this.glyphs.reset(detail);
		if (this.root) this.views.appear(this.root);
	}

	destroy(): void {
		this.renderer.destroy();
	}
}
