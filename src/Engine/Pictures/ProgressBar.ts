import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import { Sprite } from "./Sprite";

/** Shows how far something has come by the fill of a sprite: the one that it is given, else that of its own node. */
export class ProgressBar extends Component {
	private barSprite: Sprite | null = null;
	private filled = 0;

	@stored
	get bar(): Sprite | null {
		return this.barSprite;
	}

	set bar(value: Sprite | null) {
		this.barSprite = value;
		this.show();
	}

	/** From 0 to 1. */
	@stored
	get fill(): number {
		return this.filled;
	}

	set fill(value: number) {
		this.filled = value;
		this.show();
	}

	override onLoad(): void {
		this.show();
	}

	private show(): void {
		const bar = this.bar ?? this.node?.getComponent(Sprite);
		if (bar) bar.fill = this.filled;
	}
}
