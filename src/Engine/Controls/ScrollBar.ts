import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { localBox } from "../Scene/Space";

const SHORTEST_HANDLE = 24;

/** Shows which part of a scroll area's content is visible. The handle moves inside the box of the component's node. */
export class ScrollBar extends Component {
	@stored handle: Node | null = null;
	@stored isVertical = true;

	/**
	 * Moves the handle to show which part of the content is visible. `start` and `length` of this part are fractions of
	 * the content's length. `start` is measured from the left or from the top.
	 */
	show(start: number, length: number): void {
		if (!this.handle) return;

		const groove = localBox(this.node);
		const grooveLength = this.isVertical ? groove.height : groove.width;
		const size = Math.min(grooveLength, Math.max(SHORTEST_HANDLE, grooveLength * length));
		const distance = (grooveLength - size) * (length < 1 ? Math.min(1, Math.max(0, start / (1 - length))) : 0);
		if (this.isVertical) {
			this.handle.height = size;
			this.handle.y = groove.y + grooveLength - distance - size * (1 - this.handle.anchorY);
		} else {
			this.handle.width = size;
			this.handle.x = groove.x + distance + size * this.handle.anchorX;
		}
	}
}
