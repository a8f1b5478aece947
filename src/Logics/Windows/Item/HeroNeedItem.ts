/*
 * Draws one wish of a hero: its icon, its count text and, for a missed wish, a marker and a tint.
 */
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { HeroTargetInfo } from "@/Logics/MVCS/Model/HeroInfo";

const MISSED_COLOUR = 0xff8f7c;

/** Cell for one wish of a hero, such as goods or a fight. */
export class HeroNeedItem extends Component {
	@stored sp_quality!: Sprite;
	@stored nd_miss!: Node;
	@stored sp_icon!: Sprite;
	@stored lb_count!: Label;

	Show({ countStr, isMiss, table }: HeroTargetInfo): void {
		this.node.active = true;
		this.lb_count.text = countStr;
		this.nd_miss.active = isMiss;
		// White has to be set explicitly. If the cell is shown again with other data, it would
		// otherwise keep the tint of an earlier missed wish.
		this.sp_quality.node.color = isMiss ? MISSED_COLOUR : 0xffffff;
		CommonHelper.SetSpriteFrame(this.sp_icon, table.icon);
	}
}
