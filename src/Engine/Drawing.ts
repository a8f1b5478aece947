import type { Node } from "./Scene/Node";

/** The road to the screen. Nothing is ever read back from it: without a screen there is simply none. */
export interface Drawing {
	/** Takes over what has changed since the last frame (each node's `changed` says what, and is cleared) and draws. */
	draw(root: Node, changed: readonly Node[]): void;
	/** The node is gone for good. */
	forget(node: Node): void;
	/** The screen has another shape. */
	resize(): void;
	destroy(): void;
}
