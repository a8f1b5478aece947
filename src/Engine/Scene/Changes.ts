import type { Node } from "./Node";

/** Changes to a node that the renderer must draw. The values are bit flags. */
export enum Change {
	/** Position, scale or angle. */
	Place = 1,
	/** Colour or opacity. */
	Tint = 2,
	/** List of children, their order, or which children are active. */
	Children = 4,
	/** Pictures, texts, shapes or masks that the node's components paint. */
	Content = 8,
	/** Size or anchor. */
	Box = 16,
}

/** Nodes that have changed since the last frame was drawn. `list` is null while there is no renderer. */
export const changes = { list: null as Node[] | null };
