/*
 * Hands the node's scale to `ABS_SwingComponent`. With the default limits and an interval of one
 * second, it changes by 0.3 / 60 = 0.005 per frame.
 */
import { stored } from "@/Engine/Prefab/stored";
import { ABS_SwingComponent } from "./ABS_SwingComponent";

/** Makes its node grow and shrink again and again. */
export class ScaleItemComponent extends ABS_SwingComponent {
	@stored start_scale = 1;
	@stored end_scale = 1.3;

	protected override get limits(): [number, number] {
		return [this.start_scale, this.end_scale];
	}

	protected override get currentValue(): number {
		return this.node.scaleX;
	}

	protected override set currentValue(scale: number) {
		this.node.setScale(scale);
	}
}
