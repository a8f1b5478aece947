import type { NodeEvent } from "./NodeEvent";

/**
 * Arguments of the events of a node, by event name. Touch and wheel events also reach the node's ancestors. Other
 * events do not.
 */
export interface EventArguments {
	"touch-start": [event: NodeEvent];
	"touch-move": [event: NodeEvent];
	"touch-end": [event: NodeEvent];
	"touch-cancel": [event: NodeEvent];
	"mouse-wheel": [event: NodeEvent];
	/** Sent when the scale of the node has changed. */
	"scale-changed": [];
	/** Sent when a `ScrollArea` on the node has moved its content. */
	scrolling: [];
	/** Sent when the player lifts the finger from a `ScrollArea`. Not sent if the touch is cancelled. */
	"scroll-touch-up": [];
	/** Sent when an animation clip that does not repeat has reached its end. */
	"clip-finished": [];
	/** Sent when an animation clip has stopped, early or at its end. Not sent when `play` replaces the clip. */
	"clip-stopped": [];
	/** Sent when the player taps a toggle. In a group, this event is also sent if the toggle was already on. */
	toggle: [];
	/** Sent when the player touches a slider or drags its handle. */
	slide: [];
	/** Sent when the player has finished typing in a text field. */
	"editing-ended": [];
}

export type EventKind = keyof EventArguments;
