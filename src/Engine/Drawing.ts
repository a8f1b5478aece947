import type { Texture } from "./Pictures/Texture";
import type { Node } from "./Scene/Node";
import type { Font } from "./Text/Font";

/** The road to the screen. Nothing is ever read back from it: without a screen there is simply none. */
export interface Drawing {
	/** Reads what the asset needs to be drawn. Rejects with the name of the file that cannot be had. */
	load(asset: Texture | Font): Promise<void>;
	/** Takes over what has changed since the last frame (each node's `changed` says what, and is cleared) and draws. */
	draw(root: Node, changed: readonly Node[]): void;
	/** Draws everything anew: files have come for what was drawn without them. */
	repaint(): void;
	/** The node is gone for good. */
	forget(node: Node): void;
	/** The screen has another shape. */
	resize(): void;
	destroy(): void;
}
