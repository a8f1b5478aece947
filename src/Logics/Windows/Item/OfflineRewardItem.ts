import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";

/** Cell for one reward that the town has earned while the player was away. */
export class OfflineRewardItem extends Component {
	@stored Sprite_rewardItem!: Sprite;
	@stored lb_count!: Label;
}
