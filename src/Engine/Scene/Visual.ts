import type { Painter } from "../Painter";
import { Change } from "./Changes";
import { Component } from "./Component";

/** A component that is seen. Its node's size, anchor and colour are the drawing's own. */
export abstract class Visual extends Component {
	/** Shows the present state. Called when something has changed, not each frame. */
	abstract paint(painter: Painter): void;

	/** Has the component painted anew before the next picture. */
	redraw(): void {
		this.node?.mark(Change.Content);
	}
}
