/*
 * Fills a hero's card and arranges the hero's wishes below it, in one line or smaller in several
 * lines. `Refresh` computes the number of columns, sizes the container and its layout, and then
 * lets `showRows` fill the cells from the template `target`. The selection is kept in the
 * visibility of `Node_Select`, not in a field.
 */
import type { Button } from "@/Components/Button/Button";
import { showRows } from "@/Components/Other/showRows";
import type { Layout } from "@/Engine/Layout/Layout";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { HeroInfo } from "@/Logics/MVCS/Model/HeroInfo";
import type { WinSelectHero_HeroTarget } from "./WinSelectHero_HeroTarget";

/** Highest number of wishes in one line. More wishes are shown smaller, in several lines. */
const WISHES_PER_LINE = 3;
/**
 * `gap` is the space between cells before scaling, and `y` is the position of the container on the
 * card.
 */
const LARGE = { scale: 1, gap: 5, y: -85 };
const SMALL = { scale: 0.76, gap: 20, y: -88 };

/** Card of a hero that the player can call into the town. */
export class WinSelectHero_Hero extends Component {
	@stored Button_Hero!: Button;
	@stored Sprite_BodyIcon!: Sprite;
	@stored Sprite_FiveElement!: Sprite;
	@stored Label_FiveElementContent!: Label;
	@stored Label_Lv!: Label;
	@stored Label_School!: Label;
	@stored Label_CostNum!: Label;
	@stored Node_Select!: Node;
	@stored Node_Targets!: Node;
	@stored layout!: Layout;
	@stored target!: WinSelectHero_HeroTarget;
	private mUid = 0;

	get Node(): Node {
		return this.node;
	}

	get Uid(): number {
		return this.mUid;
	}

	get IsSelect(): boolean {
		return this.Node_Select.active;
	}

	Refresh(hero: HeroInfo): void {
		this.mUid = hero.Uid;
		this.Label_Lv.text = hero.Lv.LvStr;
		this.Label_FiveElementContent.text = hero.FiveElementName;
		this.Label_CostNum.text = hero.MoneyStr;
		this.Label_School.text = hero.School;
		// A refreshed card starts unselected, so a selection has to be set again after `Refresh`.
		this.RefreshSelect(false);
		CommonHelper.SetSpriteFrame(this.Sprite_BodyIcon, hero.BodyIcon);
		CommonHelper.SetSpriteFrame(this.Sprite_FiveElement, hero.FiveElementIcon);

		const wishes = hero.ShowTargetList;
		const { scale, gap, y } = wishes.length > WISHES_PER_LINE ? SMALL : LARGE;
		// Several lines are balanced instead of filled to the limit: 4 wishes give 2 columns, and
		// 5 give 3. With 7 wishes, half would be 4 columns, so the limit of 3 applies and a third
		// line is needed.
		const columns =
			wishes.length > WISHES_PER_LINE ? Math.min(WISHES_PER_LINE, Math.ceil(wishes.length / 2)) : wishes.length;
		this.Node_Targets.setScale(scale);
		this.Node_Targets.y = y;
		// The last column has no gap after it, so one gap is subtracted. With cells 100 wide, 3
		// columns and a gap of 20, the width is 3 × 120 - 20 = 340, before the container's scale
		// applies.
		this.Node_Targets.width = columns * (this.target.node.width + gap) - gap;
		this.layout.columns = columns;
		this.layout.spacingX = gap;
		const rows = { template: this.target, parent: this.Node_Targets, name: "target" };
		showRows(rows, wishes, (row, wish) => row.Refresh(wish));
	}

	RefreshSelect(isSelected: boolean): void {
		this.Node_Select.active = isSelected;
	}
}
