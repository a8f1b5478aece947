import { TPlayerLevelConfig } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/** Shows a player level as a portrait and a number from 1 to 10. Each portrait stands for ten levels. */
export class LevelIconComponent extends Component {
	@stored sp_icon!: Sprite;
	@stored sp_lv!: Sprite;

	ShowIcon(level: number): void {
		const { icon, icon_num } = TPlayerLevelConfig.row(level);
		CommonHelper.SetSpriteFrame(this.sp_icon, icon);
		CommonHelper.SetSpriteFrame(this.sp_lv, icon_num);
	}
}
