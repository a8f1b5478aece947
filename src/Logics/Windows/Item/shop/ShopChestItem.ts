import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BUTTON_OUTLINES } from "@/Components/Pieces/colours";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumReport, EnumWindowType, type TShopDiamondRow } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { C_Shop } from "@/Logics/MVCS/Control/C_Shop";
import { M_Shop } from "@/Logics/MVCS/Model/M_Shop";
import type { ShopChestInfo } from "@/Logics/MVCS/Model/ShopChestInfo";
import { Util_Time } from "@/Utils/Util_Time";
import { WinOpenChestParms } from "../../UI/WinOpenChest";

const { eFree, eDiamond, eAd } = EnumShopChestType;

const REPORTS = {
	[eFree]: EnumReport.ej加钱_免费宝箱,
	[eDiamond]: EnumReport.ej加钱_商城特惠,
	[eAd]: EnumReport.ej加钱_广告宝箱,
};

/** Chest in the shop. Some chests are free after a waiting time, others cost diamonds or an ad. */
export class ShopChestItem extends Component {
	/**
	 * True while any chest of the shop is being opened. Blocks a second tap, which would buy the next chest by mistake.
	 */
	private static isOpening = false;

	/** Background: "1" for a free chest, "2" for diamonds, "3" for an ad. */
	@stored sp_state!: StateSpriteFrame;
	@stored btn_get!: Button;
	/** Colour of the button, with the same states as `sp_state`. */
	@stored ssf_get!: StateSpriteFrame;
	@stored lb_get!: Label;
	@stored btn_ad!: Button;
	@stored adCpt!: ADStateComponent;
	@stored nd_diamond_icon!: Node;
	@stored nd_red!: Node;
	@stored sp_icon!: Sprite;
	@stored btn_info!: Button;

	private data!: ShopChestInfo;
	private index = 0;
	/**
	 * Time since the last update of the countdown, in seconds. Begins with 1 to update the countdown in the first frame.
	 */
	private mDt = 1;
	private icon = "";

	override onLoad(): void {
		this.adCpt.adEndCallback = () => this.LookAdChest();
	}

	override onEnable(): void {
		BFW.EventMgr.On(EnumGlobalEvent.eShopChestChange, this.UpdateUI, this);
		this.btn_get.on("click", this.OpenChest, this);
		this.btn_info.on("click", this.showInfo, this);
	}

	override onDisable(): void {
		BFW.EventMgr.OffTarget(this);
		this.btn_get.targetOff(this);
		this.btn_info.targetOff(this);
	}

	override update(dt: number): void {
		this.mDt += dt;
		if (this.mDt < 1) return;

		this.mDt = 0;
		if (this.data.openTime <= 0) return;
		if (this.isWaiting) this.lb_get.text = this.countDown;
		else {
			this.data.openTime = 0;
			this.UpdateUI();
		}
	}

	/** Shows a chest. `index` is the position among the ad chests; other chests do not need it. */
	Show(chest: ShopChestInfo, index = 0): void {
		this.data = chest;
		this.index = index;
		this.UpdateUI();
	}

	UpdateUI(): void {
		const { type, openTime, Icon } = this.data;
		const { isWaiting } = this;
		const isForAd = type === eAd && !isWaiting && openTime >= 0;
		const state = String(type + 1);
		this.sp_state.state = state;
		this.ssf_get.state = state;
		this.btn_get.Interactable = !isWaiting;
		this.btn_ad.node.active = isForAd;
		this.adCpt.IsShowAd = isForAd;
		this.nd_diamond_icon.active = type === eDiamond;
		this.nd_red.active = !isWaiting && !isForAd && type !== eDiamond;
		this.lb_get.text = isWaiting ? this.countDown : this.buttonText;
		if (!isWaiting) this.setOutline(type === eDiamond ? BUTTON_OUTLINES.gold : BUTTON_OUTLINES.green);
		if (Icon === this.icon) return;

		this.icon = Icon;
		CommonHelper.SetSpriteFrame(this.sp_icon, Icon);
	}

	/** Gives the text an outline that matches the colour of the button. */
	private setOutline(color: number): void {
		const { outline } = this.lb_get;
		if (outline && outline.color !== color) this.lb_get.outline = { ...outline, color };
	}

	private get isWaiting(): boolean {
		return this.data.openTime > 0 && this.data.openTime >= NetData.TimeStamp;
	}

	private get countDown(): string {
		return Util_Time.TimeStampToFormatTimeStr_Hour(NetData.TimeStamp, this.data.openTime);
	}

	private get buttonText(): string {
		const { type, openTime } = this.data;
		if (type === eFree) return "免费开启";
		if (type === eDiamond) return String(this.price);
		return openTime < 0 ? "点击开启" : "开启";
	}

	private get price(): number {
		return (this.data.GetConfig() as TShopDiamondRow).cost;
	}

	private showInfo(): void {
		if (this.data.type === eFree) this.OpenChest();
		else BFW.UIMgr.Open(EnumWindowType.eRewardPreview, CommonHelper.ChangeToItemList(this.data.Reward));
	}

	private async LookAdChest(): Promise<void> {
		if (this.data.type !== eAd || this.data.openTime < 0) return;

		await Get(M_Shop).LookAd(this.data, this.index);
		this.refresh();
	}

	private async OpenChest(): Promise<void> {
		if (ShopChestItem.isOpening || !this.canOpen()) return;

		ShopChestItem.isOpening = true;
		try {
			await this.buy();
		} finally {
			ShopChestItem.isOpening = false;
		}
	}

	private async buy(): Promise<void> {
		const { type, Icon } = this.data; // Read before the purchase, which changes `data` to the next chest.
		const { IsSuccess, RewardList = [] } = await Get(M_Shop).OpenChest(this.data, this.index);
		this.refresh();
		if (!IsSuccess) return;

		const rewards = new WinOpenChestParms(0, RewardList, Icon, REPORTS[type]);
		await BFW.UIMgr.Open(EnumWindowType.eOpenChest, rewards);
	}

	/** Returns whether the player can open the chest now. If diamonds are missing, offers an ad. */
	private canOpen(): boolean {
		const { type, openTime } = this.data;
		if (openTime > NetData.TimeStamp) {
			Managers.FlutterMsgMgr.ShowOneInCenter("未到开启时间");
			return false;
		}
		if (type === eAd) return openTime < 0;
		if (type === eFree) return true;

		if (!CommonHelper.CheckIsEnoughItem(EnumItemType.eDiamond, this.price, true)) {
			Managers.FlutterMsgMgr.ShowOneInCenter("元宝不足");
			return false;
		}
		CommonHelper.ShowReduceItemTip(this.btn_get.node, EnumItemType.eDiamond, this.price);
		return true;
	}

	private refresh(): void {
		this.UpdateUI();
		Get(C_Shop).CheckRed();
	}
}
