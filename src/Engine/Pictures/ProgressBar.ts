import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import { Sprite } from "./Sprite";

/** Shows progress by filling the sprite `bar`. If `bar` is null, fills the sprite on the component's own node. */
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

	/** Progress from 0 (empty) to 1 (full). */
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
