import type { Size } from "./Geometry";
import { Node } from "./Node";

/** Node tree of the running game. The canvas node is centred and as large as the visible area. */
export class Scene {
	root = new Node("Scene");
	canvas = new Node("Canvas");
	private readonly persistent = new Set<Node>();

	constructor(visible: Size) {
		this.build(visible);
	}

	/** Returns the node at this path below the root, such as "Canvas/panel". Returns null if there is no such node. */
	find(path: string): Node | null {
		return this.root.find(path);
	}

	/** Keeps the node and its descendants when the scene changes. This also works if the node gets its parent later. */
	persist(node: Node): void {
		this.persistent.add(node);
	}

	/**
	 * Replaces the scene with a new scene. Persistent nodes move to the new scene, all other nodes are destroyed. `fill`
	 * can add nodes to the new scene.
	 */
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

	/** Adapts the scene to a new size of the visible area. */
	resize({ width, height }: Size): void {
		this.root.setSize(width, height);
		this.canvas.setSize(width, height);
		this.canvas.setPosition(width / 2, height / 2);
	}

	/** Destroys all nodes of the scene, including persistent nodes. */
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
