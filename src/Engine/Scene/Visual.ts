import type { Painter } from "../Painter";
import { Change } from "./Changes";
import { Component } from "./Component";

/** Base class for components that the renderer paints on their node. */
export abstract class Visual extends Component {
	/**
	 * Paints the current state of the component. Not called in every frame, but only when the node must be painted again.
	 */
	abstract paint(painter: Painter): void;

	/** Tells the renderer that this component must be painted again. */
	redraw(): void {
		this.node?.mark(Change.Content);
	}
}
