import type { Texture } from "./Pictures/Texture";
import type { Node } from "./Scene/Node";
import type { Font } from "./Text/Font";

/** Draws the scene on the screen. The engine can also run without a `Drawing`, for example in tests. */
export interface Drawing {
	/** Loads the image or font file of the asset. Rejects if the file cannot be loaded. */
	load(asset: Texture | Font): Promise<void>;
	/**
	 * Draws a frame. `changed` contains the nodes that have changed since the last frame. Sets `node.changed` of each
	 * drawn node back to 0.
	 */
	draw(root: Node, changed: readonly Node[]): void;
	/** Makes the next frame draw the whole scene again, for example when missing files have arrived. */
	repaint(): void;
	/** Frees everything that was created to draw this node. Called when the node is destroyed. */
	forget(node: Node): void;
	/** Adapts the drawing to a new size of the screen. */
	resize(): void;
	destroy(): void;
}
