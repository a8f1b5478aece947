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
	/** A scroll view has moved its content: by a finger, by itself or by code. */
	scrolling: [];
	/** The finger has left a scroll view. */
	"scroll-touch-up": [];
	/** A clip has come to its end. */
	"clip-finished": [];
	/** No clip is playing any more. */
	"clip-stopped": [];
	/** The player has tapped a toggle; the group's chosen one tells it even when it was on already. */
	toggle: [];
	/** The player moves a slider. */
	slide: [];
	/** The player has finished a text. */
	"editing-ended": [];
}

export type NoticeKind = keyof NodeNotices;
