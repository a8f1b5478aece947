import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumAdType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import { CommonHelper } from "../Commons/CommonHelper";
import { EnumItemEvent } from "../Defines/EnumItemEvent";
import { EnumItemType } from "../Defines/EnumItemType";
import { Managers } from "../Managers/Managers";
import { M_Global } from "../MVCS/Model/M_Global";

type Cost = [itemId: number, count: number];

/** Pause after the use of an ad card, in milliseconds. Taps during the pause are ignored. */
const DOUBLE_TAP_MS = 300;

/** Button for a reward. The player pays with an ad card or another item, or watches a rewarded video. */
export class ADStateComponent extends Component {
	@stored btn_ad!: Button;
	@stored nd_ad: Node | null = null;
	/** Shown instead of `nd_ad` while the player has ad cards. */
	@stored nd_item: Node | null = null;
	/** Node with the price. Null if the button shows no price. */
	@stored nd_gold: Node | null = null;
	@stored ad_type = EnumAdType.eAd_power;

	private cost: Cost | null = null;
	private _isShowAd = true;
	/** Time of the latest tap that used an ad card, on the device clock in milliseconds. */
	private mCardTime = Number.NEGATIVE_INFINITY;
	private _adEndCallback: ((event?: NodeEvent) => void) | null = null;

	/**
	 * Function that takes the payment and requests the reward. After a video, the payment is the ad card that the player
	 * got for watching.
	 */
	set adEndCallback(callback: (event?: NodeEvent) => void) {
		this._adEndCallback = callback;
	}

	/** True if the button shows the symbol of an ad or an ad card. */
	set IsShowAd(isShown: boolean) {
		this._isShowAd = isShown;
		this.UpdateUI();
	}

	/**
	 * Sets the price. If the price is an ad card and the player has none, the button offers a video. Has no effect if the
	 * button shows no price.
	 */
	SetCost(cost: Cost): void {
		if (!this.nd_gold) return;

		this.cost = cost;
		const isPriceShown = !this.isCostInCards || this.hasAdCard;
		this.nd_gold.active = isPriceShown;
		this.IsShowAd = !isPriceShown;
	}

	override onEnable(): void {
		this.btn_ad.on("click", this.LookAd, this);
		BFW.EventMgr.On(EnumItemEvent.eItemChange + EnumItemType.eAdCard, this.UpdateUI, this);
		this.UpdateUI();
		this.ReportShow();
	}

	override onDisable(): void {
		this.btn_ad.targetOff(this);
		BFW.EventMgr.Off(EnumItemEvent.eItemChange + EnumItemType.eAdCard, this.UpdateUI, this);
	}

	private UpdateUI(): void {
		const hasCard = this.hasAdCard;
		if (this.nd_ad) this.nd_ad.active = this._isShowAd && !hasCard;
		if (this.nd_item) this.nd_item.active = this._isShowAd && hasCard;
	}

	private ReportShow(): void {
		if (this._isShowAd) Managers.SDKReportMgr.ReportAdButtonShow(this.ad_type);
	}

	private LookAd(event: NodeEvent): void {
		if (this.cost && !this.isCostInCards) {
			// This check is only for the animation. The callback itself checks whether the player can pay.
			if (CommonHelper.CheckIsEnoughItem(...this.cost)) CommonHelper.ShowReduceItemTip(this.btn_ad.node, ...this.cost);
			this._adEndCallback?.(event);
			return;
		}
		const now = engine.platform.clock.now();
		if (Math.abs(now - this.mCardTime) < DOUBLE_TAP_MS) return;

		if (this.hasAdCard) {
			this.mCardTime = now;
			this._adEndCallback?.();
			return;
		}
		if (this._isShowAd) Managers.SDKReportMgr.ReportAdButtonClick(this.ad_type);
		const reward = this._adEndCallback;
		Managers.ADMgr.WatchAd({ adId: this.ad_type, onResultCallbackEvent: () => reward?.() });
	}

	private get isCostInCards(): boolean {
		return this.cost?.[0] === EnumItemType.eAdCard;
	}

	private get hasAdCard(): boolean {
		return Get(M_Global).GetItemCount(EnumItemType.eAdCard) > 0;
	}
}
