import type { Painter } from "../Painter";
import { Change } from "./Changes";
import { Component } from "./Component";

/** Base class for components that the renderer paints on their node. */
export abstract class Visual extends Component {
	/** Paints the component. Only called when the node must be painted again, not in every frame. */
	abstract paint(painter: Painter): void;

	/** Tells the renderer that this component must be painted again. */
	redraw(): void {
		this.node?.mark(Change.Content);
	}
}
