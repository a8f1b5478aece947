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

/** Pixels per design unit. The pictures have no more detail than this, whatever the screen can show. */
const MOST_DETAIL = 2;

/** Draws the scene on a canvas. */
export class PixiDrawing implements Drawing {
	private readonly stage = new Container();
	private readonly images = new Images();
	private readonly glyphs = new Glyphs();
	private readonly views = new Views(new ViewPainter(this.images, this.glyphs), this.glyphs);
	private root: Node | null = null;
	private isOutdated = false;

	private readonly renderer = new WebGLRenderer();
	/** Resolves when it can draw. Assets can be loaded before. */
	readonly beginning: Promise<void>;

	constructor(
		canvas: HTMLCanvasElement,
		private readonly device: Device,
	) {
		this.beginning = this.begin(canvas);
	}

	async load(asset: Texture | Font): Promise<void> {
		if (!(asset instanceof Texture)) return loadFont(asset);

		// On the graphics card at once, not in the frame that first shows it.
		const image = await this.images.load(asset);
		await this.beginning;
		if (image) this.renderer.texture.initSource(image);
	}

	/** The canvas keeps its picture as long as nothing changes. */
	draw(root: Node, changed: readonly Node[]): void {
		if (changed.length === 0 && !this.isOutdated) return;

		this.isOutdated = false;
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

	repaint(): void {
		this.isOutdated = true;
		this.glyphs.reset();
		if (this.root) this.views.appear(this.root);
	}

	resize(): void {
		const { screen, pixelRatio } = this.device;
		const scale = screen.width / visibleSize(screen).width;
		const detail = Math.min(scale * pixelRatio, MOST_DETAIL);
		this.renderer.resize(screen.width, screen.height, detail / scale);
		// The world begins in the lower left corner.
		this.stage.position.set(0, screen.height);
		this.stage.scale.set(scale);
		this.glyphs.scale = detail;
		this.repaint();
	}

	destroy(): void {
		this.renderer.destroy();
	}

	private async begin(canvas: HTMLCanvasElement): Promise<void> {
		// It keeps the browser busy for a moment, so requests that are about to be made go first.
		await new Promise((goOn) => setTimeout(goOn));
		extensions.add(NodePipe);
		// All that is needed is imported above; what the library would load by itself stays away.
		await this.renderer.init({ canvas, manageImports: false, autoDensity: true, backgroundAlpha: 0 });
		// All batchers share this program. It is made now, while files are on their way, and not in the first frame.
		const { shader } = new DefaultBatcher({ maxTextures: this.renderer.limits.maxBatchableTextures });
		this.renderer.shader.bind(shader, true);
		this.resize();
	}
}
