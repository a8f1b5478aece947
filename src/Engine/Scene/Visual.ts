import type { Painter } from "../Painter";
import { Change } from "./Changes";
import { Component } from "./Component";

/** Base class for visible components. They are drawn with the size, anchor and colour of their node. */
export abstract class Visual extends Component {
	/** Draws the current state of the component. Only called when something has changed, not in every frame. */
	abstract paint(painter: Painter): void;

	/** Makes the renderer paint this component again when it draws the next frame. */
	redraw(): void {
		this.node?.mark(Change.Content);
	}
}
