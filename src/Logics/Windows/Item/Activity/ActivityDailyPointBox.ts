import type { Button } from "@/Components/Button/Button";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { type Tween, tween } from "@/Engine/Tween/Tween";

/** Rotations of the shaking chest, in degrees. Their sum must be 0, otherwise the chest would end tilted. */
const WIGGLE = [10, -10, -10, 10, 10, -10];

/** Chest that the player earns with activity points. Shakes and shines while the player can open it. */
export class ActivityDailyPointBox extends Component {
	@stored nd_light!: Node;
	@stored nd_btn!: Node;
	@stored nd_red_point!: Node;
	@stored btn!: Button;
	@stored sp_box!: Sprite;
	@stored lb_point!: Label;
	private mTweens: Tween<Node>[] = [];

	StartAction(): void {
		if (this.mTweens.length > 0) return;

		this.nd_light.active = true;
		this.nd_red_point.active = true;
		const wiggle = tween(this.nd_btn);
		for (const angle of WIGGLE) wiggle.by(0.1, { angle });
		const turn = tween(this.nd_light).by(3, { angle: -360 });
		this.mTweens = [wiggle.delay(0.5).repeat(), turn.repeat()];
		for (const action of this.mTweens) action.start();
	}

	StopAction(): void {
		for (const action of this.mTweens.splice(0)) action.stop();
		this.nd_light.active = false;
		this.nd_red_point.active = false;
		this.nd_btn.angle = 0;
		this.nd_light.angle = 0;
	}
}
