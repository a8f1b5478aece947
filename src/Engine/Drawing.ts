import type { Texture } from "./Pictures/Texture";
import type { Node } from "./Scene/Node";
import type { Font } from "./Text/Font";

/**
 * Draws the scene on the screen. The engine never reads anything back from a `Drawing`, so runs without a screen work
 * without a `Drawing`.
 */
export interface Drawing {
	/** Loads the image or font file that is needed to draw the asset. Rejects if the file cannot be loaded. */
	load(asset: Texture | Font): Promise<void>;
	/**
	 * Draws a frame. `changed` contains the nodes that have changed since the last frame. The flags in `node.changed` say
	 * what has changed in a node. This method sets them back to 0.
	 */
	draw(root: Node, changed: readonly Node[]): void;
	/**
	 * Makes the next frame draw the whole scene again. Needed when image or font files arrive after the nodes that show
	 * them.
	 */
	repaint(): void;
	/** Frees everything that was created to draw this node. Called when the node is destroyed. */
	forget(node: Node): void;
	/** Adapts the drawing to a new size of the screen. */
	resize(): void;
	destroy(): void;
}
