import { Component } from "../Scene/Component";
import type { Toggle } from "./Toggle";

/** Of the toggles right beneath its node exactly one is on. */
export class ToggleGroup extends Component {
	private chosen: Toggle | null = null;

	/** The one before goes off without a word. */
	chose(toggle: Toggle): void {
		const before = this.chosen;
		this.chosen = toggle;
		if (before && before !== toggle) before.isOn = false;
	}
}
