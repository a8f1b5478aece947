import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";

/** Some of what the town has earned by itself. */
export class OfflineRewardItem extends Component {
	@stored Sprite_rewardItem!: Sprite;
	@stored lb_count!: Label;
}
