/*
 * Shows the icon and the count text of one wish. `WinSelectHero_Hero` uses a cell of this type as
 * the template for its wishes. A missed wish gets no special look here.
 */
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { HeroTargetInfo } from "@/Logics/MVCS/Model/HeroInfo";

/** Cell for one wish on a hero's card. */
export class WinSelectHero_HeroTarget extends Component {
	@stored Sprite_Icon!: Sprite;
	@stored Label_NeedCount!: Label;

	Refresh({ table, countStr }: HeroTargetInfo): void {
		this.Label_NeedCount.text = countStr;
		CommonHelper.SetSpriteFrame(this.Sprite_Icon, table.icon);
	}
}
