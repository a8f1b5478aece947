import { Slider } from "@/Engine/Controls/Slider";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";

/** Keeps a sprite filled up to the handle of the node's slider. */
export class SliderFill extends Component {
	static needs = [Slider];
	@stored sprite: Sprite | null = null;

	override lateUpdate(): void {
		const slider = this.node.getComponent(Slider);
		if (this.sprite && slider) this.sprite.fill = slider.progress;
	}
}
