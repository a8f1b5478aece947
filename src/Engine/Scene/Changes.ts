import type { Node } from "./Node";

/** Kinds of changes to a node that the renderer must draw. The values are bit flags. */
export enum Change {
	/** Position, scale or angle. */
	Place = 1,
	/** Colour or opacity. */
	Tint = 2,
	/** List of children, their order, or which children are active. */
	Children = 4,
	/** Picture, text, shapes or mask that a component shows. */
	Content = 8,
	/** Size or anchor. */
	Box = 16,
}

/** Nodes that have changed since the last frame. `list` is null in a run without a screen. */
export const changes = { list: null as Node[] | null };
