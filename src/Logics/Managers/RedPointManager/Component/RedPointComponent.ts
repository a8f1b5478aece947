import { engine } from "@/Engine/Running";
import { quadOut, tween } from "@/Engine/Tween/Tween";
import { ABS_RedPoint } from "./ABS_RedPoint";

const SECONDS = 0.2;

/** Standard red point. The node grows from size 0 when the red point appears. */
export class RedPointComponent extends ABS_RedPoint {
	private mSize = 1;

	override onLoad(): void {
		this.mSize = this.node.scaleX;
		super.onLoad();
	}

	protected override Show(isShown: boolean): void {
		const isNew = isShown && !this.node.active;
		super.Show(isShown);
		if (!isNew) return;

		engine.tweens.stopAllOf(this.node);
		this.node.setScale(0);
		tween(this.node).to(SECONDS, { scale: this.mSize }, quadOut).start();
	}
}
