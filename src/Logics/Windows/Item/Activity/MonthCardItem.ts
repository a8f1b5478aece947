import type { Button } from "@/Components/Button/Button";
import type { ButtonColours } from "@/Components/Other/ButtonColours";
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBroadcastUrl, EnumWindowType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import type { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { M_RechareCard } from "@/Logics/MVCS/Model/M_RechareCard";
import type { MonthWeeksInfo } from "@/Logics/MVCS/Model/MonthWeeksInfo";
import type { ItemComponent } from "../ItemComponent";

/**
 * Week card or month card. The player unlocks the card by watching ads, and can then take one reward a day until the
 * card ends.
 */
export class MonthCardItem extends Component {
	/** Template of the reward cells. */
	@stored prefab_item!: ItemComponent;
	@stored nd_reward1!: Node;
	@stored nd_reward2!: Node;
	@stored btn_buy!: Button;
	@stored lb_price!: Label;
	@stored btn_get!: Button;
	@stored look_get!: ButtonColours;
	/** Stamp that is shown after the player has taken today's reward. */
	@stored nd_get!: Node;
	/** Parent of the labels for the card's bonuses. */
	@stored nd_values!: Node;
	@stored lb_time!: RichText;
	/** Red point that is shown when the player has watched enough ads to unlock the card. */
	@stored nd_red1!: Node;
	/** Red point that is shown when the player can take today's reward. */
	@stored nd_red2!: Node;
	private data: MonthWeeksInfo | null = null;

	override onLoad(): void {
		this.btn_get.on("click", this.OnClickGet, this);
		this.btn_buy.on("click", this.OnClickBuy, this);
	}

	override onEnable(): void {
		BFW.UIMgr.RegisterAfterCloseWindowEvent(this.OnWinClose, this);
		BFW.EventMgr.On(EnumBroadcastUrl.eClockZero, this.refresh, this);
	}

	override onDisable(): void {
		BFW.UIMgr.UnregisterAfterCloseWindowEvent(this.OnWinClose, this);
		BFW.EventMgr.OffTarget(this);
	}

	UpdateUI(info: MonthWeeksInfo): void {
		if (this.data !== info) this.showContents(info);
		this.data = info;

		const { endTime, leftDay, isGet, adCount, config, PriceStr } = info;
		const isOwned = endTime !== 0;
		const canGet = info.HasRed && isOwned;
		this.nd_get.active = isGet;
		this.btn_buy.node.active = !isOwned;
		this.btn_get.node.active = isOwned;
		this.look_get.Show(canGet ? "green" : "grey", "领取");
		this.nd_red2.active = canGet;
		this.nd_red1.active = adCount >= config.price;
		this.lb_price.text = PriceStr;
		const left = isOwned ? `（<color=#3fff83>剩余${leftDay}天</c>）` : "";
		this.lb_time.text = `<outline color=#4F2B1C width=2>每日获得${left}：</outline>`;
	}

	/** Shows the rewards and bonuses of the card. These never change while the game runs. */
	private showContents({ reward1, reward2, values }: MonthWeeksInfo): void {
		this.showItems(this.nd_reward1, reward1);
		this.showItems(this.nd_reward2, reward2);
		for (const [index, node] of this.nd_values.children.entries()) {
			const label = node.getComponent(Label);
			if (label) label.text = values[index] ?? "";
		}
	}

	private showItems(parent: Node, items: readonly Item[]): void {
		showRows({ template: this.prefab_item, parent, name: "item" }, items, (cell, item) => cell.Show(item, false, "X"));
	}

	private refresh(): void {
		if (this.data) this.UpdateUI(this.data);
	}

	private async OnClickGet(): Promise<void> {
		if (this.data) await Get(M_RechareCard).GetMonthReward(this.data.type);
		this.refresh();
	}

	/** Unlocks the card. If that fails, opens the window in which the player can watch ads. */
	private async OnClickBuy(): Promise<void> {
		if (!this.data) return;

		if (await Get(M_RechareCard).BuyMonthCard(this.data.type)) this.refresh();
		else BFW.UIMgr.Open(EnumWindowType.eCoinAd, EnumItemType.eGold);
	}

	/** Updates the card after the ad window has closed. Ads from that window help to unlock the card. */
	private OnWinClose(key: string): void {
		if (key !== EnumWindowType.eCoinAd) return;

		Get(M_RechareCard).CheckMonthRed();
		this.refresh();
	}
}
