import type { NodeEvent } from "./NodeEvent";

/** What a node can tell its listeners, each with its arguments. Touches travel through the tree; the others are told by the node alone. */
export interface NodeNotices {
	"touch-start": [event: NodeEvent];
	"touch-move": [event: NodeEvent];
	"touch-end": [event: NodeEvent];
	"touch-cancel": [event: NodeEvent];
	"mouse-wheel": [event: NodeEvent];
	/** The node's scale has a new value, by code or by a tween. */
	"scale-changed": [];
}

export type NoticeKind = keyof NodeNotices;
