import { Component } from "../Scene/Component";
import type { Toggle } from "./Toggle";

/**
 * Group of the toggles on the child nodes of this component's node. If a toggle is switched on, the group switches off
 * the toggle that was on before.
 */
export class ToggleGroup extends Component {
	private lastSwitchedOn: Toggle | null = null;

	/** Switches off the toggle that was on before. Must be called when another toggle of this group was switched on. */
	switchOffOthers(toggle: Toggle): void {
		const before = this.lastSwitchedOn;
		this.lastSwitchedOn = toggle;
		if (before && before !== toggle) before.isOn = false;
	}
}
