import type { Size } from "./Geometry";
import { Node } from "./Node";

/** The running scene: a root, and the canvas on it, centred and as large as the visible area. */
export class Scene {
	root = new Node("Scene");
	canvas = new Node("Canvas");
	private readonly persistent = new Set<Node>();

	constructor(visible: Size) {
		this.build(visible);
	}

	/** By the names on the way from the root, joined by "/". */
	find(path: string): Node | null {
		return this.root.find(path);
	}

	/** The node outlives the scene with all below it, wherever it stands and whenever it gets its parent. */
	persist(node: Node): void {
		this.persistent.add(node);
	}

	/** Puts a fresh scene in the place of this one; persistent nodes move over, without a hook. */
	change(visible: Size, fill: (canvas: Node) => void = () => {}): void {
		const { root, canvas } = this;
		const staying = [...this.persistent].filter((node) => node.isValid && node.parent);
		const underCanvas = new Set(staying.filter((node) => node.isWithin(canvas)));

		this.root = new Node("Scene");
		this.canvas = new Node("Canvas");
		this.build(visible);
		for (const node of staying) node.setParent(underCanvas.has(node) ? this.canvas : this.root);
		root.destroy();
		fill(this.canvas);
	}

	/** The screen has another shape now. */
	resize({ width, height }: Size): void {
		this.root.setSize(width, height);
		this.canvas.setSize(width, height);
		this.canvas.setPosition(width / 2, height / 2);
	}

	/** Ends everything, persistent nodes too. */
	destroy(): void {
		this.persistent.clear();
		this.root.destroy();
	}

	forget(node: Node): void {
		this.persistent.delete(node);
	}

	private build(visible: Size): void {
		this.root.setAnchor(0);
		this.canvas.setParent(this.root);
		this.resize(visible);
		this.root.isLive = true;
		this.canvas.isLive = true;
	}
}
