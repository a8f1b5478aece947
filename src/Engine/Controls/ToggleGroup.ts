import { Component } from "../Scene/Component";
import type { Toggle } from "./Toggle";

/**
 * Group of toggles directly below its node. If a toggle is switched on, the group switches off the toggle that was on
 * before.
 */
export class ToggleGroup extends Component {
	private chosen: Toggle | null = null;

	/** Must be called when a toggle of this group was switched on. */
	chose(toggle: Toggle): void {
		const before = this.chosen;
		this.chosen = toggle;
		if (before && before !== toggle) before.isOn = false;
	}
}
