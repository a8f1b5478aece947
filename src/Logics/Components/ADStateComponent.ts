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

/** Milliseconds in which a second tap is the same wish. Videos have a limit of their own. */
const DOUBLE_TAP = 300;

/**
 * A button whose reward is paid for with a rewarded video, with an ad card, or at some places with another item.
 * Each way ends in `adEndCallback`. It never takes the card: a video watched to its end gives one, and the request that
 * the callback sends takes one.
 */
export class ADStateComponent extends Component {
	@stored btn_ad!: Button;
	@stored nd_ad: Node | null = null;
	/** Takes the place of `nd_ad` while the player has ad cards. */
	@stored nd_item: Node | null = null;
	/** What else the reward may cost. Without it there is no such way. */
	@stored nd_gold: Node | null = null;
	@stored ad_type = EnumAdType.eAd_power;

	private cost: Cost | null = null;
	private _isShowAd = true;
	/** When the last ad card went. */
	private mCardTime = Number.NEGATIVE_INFINITY;
	private _adEndCallback: ((event?: NodeEvent) => void) | null = null;

	/**
	 * Sends the request for the reward. Whoever offers one thing after the other sets it anew each time: what was offered when
	 * the player tapped is what the video brings, and that can take a while.
	 */
	set adEndCallback(callback: (event?: NodeEvent) => void) {
		this._adEndCallback = callback;
	}

	/** Whether the button tells that it is about an ad. */
	set IsShowAd(isShown: boolean) {
		this._isShowAd = isShown;
		this.UpdateUI();
	}

	/** A price in ad cards is only shown to those who have some. */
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
			// Whether the player can pay is for the owner to say.
			if (CommonHelper.CheckIsEnoughItem(...this.cost)) CommonHelper.ShowReduceItemTip(this.btn_ad.node, ...this.cost);
			this._adEndCallback?.(event);
			return;
		}
		const now = engine.platform.clock.now();
		if (Math.abs(now - this.mCardTime) < DOUBLE_TAP) return;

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
