import { TPlayerLevelConfig } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/**
 * Shows the portrait and the number of a player level. Ten levels share one portrait, so the number goes from 1 to 10.
 */
export class LevelIconComponent extends Component {
	@stored sp_icon!: Sprite;
	@stored sp_lv!: Sprite;

	ShowIcon(level: number): void {
		const { icon, icon_num } = TPlayerLevelConfig.row(level);
		CommonHelper.SetSpriteFrame(this.sp_icon, icon);
		CommonHelper.SetSpriteFrame(this.sp_lv, icon_num);
	}
}
