import type { Node } from "./Node";

/** What the drawing side has to look at again. */
export enum Change {
	/** Position, scale or angle. */
	Place = 1,
	/** Colour or opacity. */
	Tint = 2,
	/** Children, their order, or which of them are active. */
	Children = 4,
	/** Picture, text, shapes or mask: what a component shows. */
	Content = 8,
	/** Size or anchor. */
	Box = 16,
}

/** The nodes changed since the last frame, each once. A run without a screen keeps no list. */
export const changes = { list: null as Node[] | null };
