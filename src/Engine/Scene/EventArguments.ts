import type { NodeEvent } from "./NodeEvent";

/**
 * Events that a node can send to its listeners, with the arguments of each event. Touch and wheel events travel through
 * the tree; all other events only reach the listeners of the node itself.
 */
export interface EventArguments {
	"touch-start": [event: NodeEvent];
	"touch-move": [event: NodeEvent];
	"touch-end": [event: NodeEvent];
	"touch-cancel": [event: NodeEvent];
	"mouse-wheel": [event: NodeEvent];
	/** Sent when the scale of the node has changed, by code or by a tween. */
	"scale-changed": [];
	/** Sent when a scroll view has moved its content, for any reason. */
	scrolling: [];
	/** Sent when the player lifts the finger from a scroll view. */
	"scroll-touch-up": [];
	/** Sent when an animation clip has reached its end. */
	"clip-finished": [];
	/** Sent when an animation clip has stopped, early or at its end. Not sent when another clip replaces it. */
	"clip-stopped": [];
	/** Sent when the player taps a toggle. In a group, this event is also sent if the toggle was already on. */
	toggle: [];
	/** Sent when the player moves a slider. */
	slide: [];
	/** Sent when the player has finished typing in a text field. */
	"editing-ended": [];
}

export type EventKind = keyof EventArguments;
