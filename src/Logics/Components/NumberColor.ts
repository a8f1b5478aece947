import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { EnumItemEvent } from "../Defines/EnumItemEvent";
import { EnumItemType } from "../Defines/EnumItemType";
import { M_Global } from "../MVCS/Model/M_Global";

const UNITS: Record<string, number> = { 万: 10_000, 亿: 100_000_000 };

/** Colors a price red while the player cannot pay it. */
export class NumberColor extends Component {
	static needs = [Label];

	@stored itemId = EnumItemType.eGold;
	@stored color_red = 0xe53838;
	/** Color of a price that the player can pay. */
	@stored color1 = 0xffffff;
	/** Node that is visible only while the player can pay the price. */
	@stored nd_enough: Node | null = null;
	private mLabel!: Label;
	/** Text of the label when the color was last checked. */
	private value = "";

	override onLoad(): void {
		this.mLabel = this.node.getComponent(Label) as Label;
	}

	override onEnable(): void {
		BFW.EventMgr.On(EnumItemEvent.eItemChange, this.UpdateColor, this);
		this.UpdateColor();
	}

	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
	}

	override update(): void {
		if (this.mLabel.text !== this.value) this.UpdateColor();
	}

	/** Updates the color. Changes nothing if the price is 0 or cannot be read. */
	UpdateColor(): void {
		this.value = this.mLabel.text;
		const price = this.StringToNumber(this.value);
		if (!price) return;

		const isEnough = price <= Get(M_Global).GetItemCount(this.itemId);
		this.node.color = isEnough ? this.color1 : this.color_red;
		if (this.nd_enough) this.nd_enough.active = isEnough;
	}

	/** Returns the number in a text such as "300" or "1.5万". Returns NaN for "0" and for texts such as "免费". */
	StringToNumber(text: string): number {
		return Number(text) || Number(text.slice(0, -1)) * UNITS[text.slice(-1)];
	}
}
