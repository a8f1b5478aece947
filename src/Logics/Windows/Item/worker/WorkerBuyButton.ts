import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { ADStateComponent } from "@/Logics/Components/ADStateComponent";
import type { NumberColor } from "@/Logics/Components/NumberColor";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";

/** Buttons for hiring a worker. The price is an item, an ad or fragments of the worker. */
export class WorkerBuyButton extends Component {
	@stored btn_buy_center_gold!: Button;
	@stored btn_buy_center_ad!: ADStateComponent;
	@stored btn_buy_left_gold!: Button;
	@stored btn_but_right_ad!: ADStateComponent;
	@stored lb_cost1!: Label;
	@stored lb_cost2!: Label;
	@stored sp_cost1!: Sprite;
	@stored sp_cost2!: Sprite;
	@stored lb_color_center!: NumberColor;
	@stored lb_color_left!: NumberColor;

	/** Shown if the worker costs fragments. */
	@stored nd_point!: Node;
	@stored sp_point!: Sprite;
	@stored lb_point!: Label;
	@stored sp_point_bar!: Sprite;
	@stored btn_hecheng!: Button;
	@stored nd_red!: Node;

	private worker: WorkerInfo | null = null;
	private callback: (() => void) | null = null;
	private isHiring = false;

	override onEnable(): void {
		this.btn_buy_center_gold.on("click", () => this.OnBuyClick(this.btn_buy_center_gold), this);
		this.btn_buy_left_gold.on("click", () => this.OnBuyClick(this.btn_buy_left_gold), this);
		this.btn_hecheng.on("click", this.OnHechengClick, this);
	}

	override onDisable(): void {
		for (const button of [this.btn_buy_center_gold, this.btn_buy_left_gold, this.btn_hecheng]) button.targetOff(this);
	}

	/**
	 * Shows the buttons if the worker is not hired yet and the building's level is high enough. `callback` runs after
	 * every request to hire the worker.
	 */
	UpdateUI(worker: WorkerInfo, callback: () => void): void {
		const canHire =
			!worker.isLock && CommonHelper.IsBuildingReachLevel(worker.buildType, worker.config.unlock_building_level);
		this.worker = canHire ? worker : null;
		this.callback = callback;
		this.UpdateBtn();
		if (!canHire) return;

		for (const ad of [this.btn_buy_center_ad, this.btn_but_right_ad]) ad.adEndCallback = () => this.buy(worker, true);
		// Loads the window for the new worker in advance, so that it opens without delay after the purchase.
		BFW.UIMgr.LoadWindow(EnumWindowType.eWorkerAnim);
	}

	UpdateBtn(): void {
		const { worker } = this;
		this.node.active = worker !== null && !worker.isLock;
		if (!worker || worker.isLock) return;

		const [[item, count], other] = worker.costs;
		const isForFragments = !other && item === worker.config.debris_item_id;
		const isForAd = !other && item === EnumItemType.eAdCard;
		this.btn_buy_left_gold.node.active = other !== undefined;
		this.btn_but_right_ad.node.active = other !== undefined;
		this.btn_buy_center_ad.node.active = isForAd;
		this.btn_buy_center_gold.node.active = !other && !isForFragments && !isForAd;
		this.nd_point.active = isForFragments;
		if (isForFragments) {
			this.showFragments(worker);
			return;
		}
		for (const label of [this.lb_cost1, this.lb_cost2]) label.text = String(count);
		for (const sprite of [this.sp_cost1, this.sp_cost2]) CommonHelper.SetSpriteFrame(sprite, worker.GetCostIcon);
		for (const color of [this.lb_color_center, this.lb_color_left]) {
			color.itemId = item;
			if (color.isRunning) color.UpdateColor();
		}
	}

	private showFragments({ PointCount, config, CanHecheng, Debris_Icon }: WorkerInfo): void {
		CommonHelper.SetSpriteFrame(this.sp_point, Debris_Icon);
		this.lb_point.text = `${PointCount}/${config.debris}`;
		this.sp_point_bar.fill = PointCount / config.debris;
		this.nd_red.active = CanHecheng;
	}

	private async OnBuyClick({ node }: Button): Promise<void> {
		const { worker } = this;
		if (!worker || worker.isLock) return;
		if (!worker.CanBuy) {
			this.showMissingItem(worker.costs[0][0]);
			return;
		}
		const isHired = await this.buy(worker, false);
		if (isHired) CommonHelper.ShowReduceItemTip(node, ...worker.costs[0]);
	}

	/**
	 * Shows a toast about a missing item. Ignores gold and diamonds, because `CanBuy` has already shown a toast or
	 * offered an ad for them.
	 */
	private showMissingItem(item: number): void {
		if (item !== EnumItemType.eGold && item !== EnumItemType.eDiamond) CommonHelper.ShowNotEnoughItemTip(item);
	}

	private OnHechengClick(): void {
		const { worker } = this;
		if (!worker || worker.isLock) return;

		if (worker.CanHecheng) this.buy(worker, false);
		else BFW.UIMgr.Open(EnumWindowType.eDebrisAd, worker.id);
	}

	/** Hires the worker, then shows the worker in a window. Returns false if the worker was not hired. */
	private async buy(worker: WorkerInfo, isAd: boolean): Promise<boolean> {
		if (worker.isLock || this.isHiring) return false;

		this.isHiring = true;
		const isHired = await Get(M_Worker)
			.BuyWorker(worker.id, isAd)
			.finally(() => {
				this.isHiring = false;
			});
		if (isHired) {
			BFW.UIMgr.Open(EnumWindowType.eWorkerAnim, worker);
			this.takeReward(worker);
		}
		this.UpdateBtn();
		this.callback?.();
		return isHired;
	}

	/** Takes the reward that the player gets once for hiring the worker. */
	private async takeReward({ id }: WorkerInfo): Promise<void> {
		const { RewardList } = await Get(M_Worker).RecivedReward(id);
		if (RewardList) Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
	}
}
