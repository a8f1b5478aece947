import { Component } from "../Scene/Component";
import type { Toggle } from "./Toggle";

/** Allows only one toggle to be on at a time. The toggles are on the child nodes of this component's node. */
export class ToggleGroup extends Component {
	private lastSwitchedOn: Toggle | null = null;

	/** Switches off the toggle that was on before `toggle`. */
	switchOffOthers(toggle: Toggle): void {
		const before = this.lastSwitchedOn;
		this.lastSwitchedOn = toggle;
		if (before && before !== toggle) before.isOn = false;
	}
}
