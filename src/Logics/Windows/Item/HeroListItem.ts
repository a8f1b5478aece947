/*
 * Fills one row with a hero's texts and pictures and passes the hero's wishes to a nested list,
 * whose cells are drawn by `HeroNeedItem`. The cell callback is registered once when the row
 * loads, so a later refresh only has to hand over new data.
 */
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { type HeroInfo, HeroTargetInfo } from "@/Logics/MVCS/Model/HeroInfo";
import { HeroNeedItem } from "./HeroNeedItem";

/** Row for one hero in the town, with the hero's money and wishes. */
export class HeroListItem extends Component {
	@stored lb_school!: Label;
	@stored sp_icon!: Sprite;
	@stored sp_element!: Sprite;
	@stored sp_quality!: Sprite;
	@stored lb_gold!: Label;
	@stored list!: ScrollViewLayout;
	private shownUid = 0;

	override onLoad(): void {
		this.list.RegisterUpdateItemCb(HeroTargetInfo, HeroNeedItem, (cell, target) => cell.Show(target));
	}

	Show(hero: HeroInfo): void {
		this.lb_school.text = hero.School;
		this.lb_gold.text = hero.MoneyStr;
		CommonHelper.SetSpriteFrame(this.sp_icon, hero.Icon);
		CommonHelper.SetSpriteFrame(this.sp_element, hero.FiveElementIcon);
		this.list.ResetData(hero.ShowTargetList);
		// A refresh of the same hero keeps the scroll position. Only a change to another uid moves
		// the list back to its first wish.
		if (hero.Uid !== this.shownUid) this.list.ScrollToIndex(0);
		this.shownUid = hero.Uid;
	}
}
