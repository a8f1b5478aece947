/*
 * Hands the node's opacity and its two limits to `ABS_SwingComponent`, which changes it every
 * frame. `start_opacity` must be the lower limit.
 */
import { stored } from "@/Engine/Prefab/stored";
import { ABS_SwingComponent } from "./ABS_SwingComponent";

/** Makes its node blink. */
export class FlashItemComponent extends ABS_SwingComponent {
	@stored start_opacity = 0;
	@stored end_opacity = 255;

	protected override get limits(): [number, number] {
		return [this.start_opacity, this.end_opacity];
	}

	protected override get currentValue(): number {
		return this.node.opacity;
	}

	protected override set currentValue(opacity: number) {
		this.node.opacity = opacity;
	}
}
