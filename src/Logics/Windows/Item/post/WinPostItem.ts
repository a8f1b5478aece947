import type { Button } from "@/Components/Button/Button";
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumActivityType, EnumWindowType } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { quadOut, type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Post } from "@/Logics/MVCS/Model/M_Post";
import type { PostCarriageInfo } from "@/Logics/MVCS/Model/PostCarriageInfo";
import { WinActivityParams } from "../../UI/WinActivity";
import type { HorserCarAnim } from "./HorserCarAnim";
import type { PostGoodsItem } from "./PostGoodsItem";

/** Horizontal position of the carriage at home and on a journey, in design units. */
const [HOME, UNDER_WAY] = [-176, -30];
const DRIVE_S = 0.7;
/** Speed of the landscape during a journey, in design units per second. */
const SPEED = 200;
/** Length after which the landscape repeats, and position at which it jumps back, in design units. */
const [LANDSCAPE_LENGTH, LANDSCAPE_END] = [720, 1080];

/** Row for one carriage: not owned yet, being loaded, on a journey, or back with its reward. */
export class WinPostItem extends Component {
	/** Parts that are shown if the player owns the carriage, despite the name `nd_lock`. */
	@stored nd_lock!: Node;
	/** Parts that are shown if the player does not own the carriage yet. */
	@stored nd_unlock!: Node;
	@stored btn_lock!: Button;
	@stored lb_cost!: Label;
	@stored sp_cost_icon!: Sprite;
	@stored nd_anim!: Node;
	@stored anim!: HorserCarAnim;
	@stored nd_move!: Node;
	@stored nd_time!: Node;
	@stored lb_time!: Label;
	@stored lb_city!: Label;
	@stored btn_go!: Button;
	@stored btn_reward!: Button;
	@stored nd_layout!: Node;
	/** Template of the cells for spoils and rewards. */
	@stored prefab_goods!: PostGoodsItem;

	private data!: PostCarriageInfo;
	/** True if the animation of the returning carriage has already started. */
	private mHasReward = false;
	private mDt = 0;
	/** Horizontal target position of the carriage, in design units. Null while the row is hidden. */
	private mCartX: number | null = null;
	private mDrive: Tween<Node> | null = null;

	override onLoad(): void {
		this.btn_go.on("click", this.GoToCity, this);
		this.btn_reward.on("click", this.GetReward, this);
		this.btn_lock.on("click", this.LockCarriage, this);
	}

	override onDisable(): void {
		this.mHasReward = false;
		this.anim.isMove = false;
		this.mDrive?.stop();
		this.mDrive = null;
		this.mCartX = null;
	}

	override update(dt: number): void {
		this.RunAction(dt);
		this.mDt += dt;
		if (this.mDt < 1) return;

		this.mDt = 0;
		this.ShowLock();
	}

	Show(carriage: PostCarriageInfo): void {
		this.data = carriage;
		const { isLock, hasReward } = carriage;
		this.nd_lock.active = isLock;
		this.nd_unlock.active = !isLock;
		if (hasReward) this.anim.Run_Left(() => this.showLoad());
		this.mHasReward = hasReward;
		this.ShowUnLock();
		this.showLoad();
	}

	private showLoad(): void {
		this.ShowLock();
		this.ShowSpoils();
	}

	private ShowLock(): void {
		const { data, anim } = this;
		if (!data?.isLock) return;

		const { hasReward, isRun } = data;
		if (hasReward && !this.mHasReward) {
			this.mHasReward = true;
			anim.Run_To_Left_Right(() => this.showLoad());
		}
		this.nd_time.active = isRun;
		this.btn_reward.node.active = !anim.isMove && hasReward;
		this.btn_go.node.active = !anim.isMove && !isRun && !hasReward;
		this.driveTo(isRun ? UNDER_WAY : HOME);
		if (isRun) {
			this.lb_time.text = data.GetTimeStr();
			this.lb_city.text = `正在前往${data.cityName}采购`;
			anim.Run();
		} else if (hasReward) anim.Idle_Right();
		else anim.Idle();
	}

	private ShowUnLock(): void {
		const { isLock, config, costStr, costIcon } = this.data;
		if (isLock) return;

		const isForCard = config.unlock_type === 3;
		this.sp_cost_icon.node.active = !isForCard;
		this.lb_cost.text = isForCard ? "购买月卡解锁" : `${costStr}解锁`;
		if (!isForCard) CommonHelper.SetSpriteFrame(this.sp_cost_icon, costIcon);
	}

	private ShowSpoils(): void {
		const { isLock, isRun, hasReward, spoils } = this.data;
		this.nd_layout.active = isLock && !isRun && !this.anim.isMove;
		if (!this.nd_layout.active) return;

		const list = { template: this.prefab_goods, parent: this.nd_layout, name: "goods" };
		showRows(list, spoils, (cell, _entry, index) => cell.Show(this.data, hasReward, index));
	}

	/** Moves the landscape past the carriage during a journey. */
	private RunAction(dt: number): void {
		if (!this.nd_time.active) return;

		this.nd_move.x += SPEED * dt;
		if (this.nd_move.x >= LANDSCAPE_END) this.nd_move.x -= LANDSCAPE_LENGTH;
	}

	private driveTo(x: number): void {
		if (this.mCartX === x) return;

		const wasVisible = this.mCartX !== null;
		this.mCartX = x;
		this.mDrive?.stop();
		this.mDrive = tween<Node>(this.nd_anim).to(wasVisible ? DRIVE_S : 0, { x }, quadOut);
		this.mDrive.start();
	}

	private async GoToCity(): Promise<void> {
		if (!this.data.CanGotoCity()) {
			Managers.FlutterMsgMgr.ShowOneInCenter("要把材料填充满才能出发采购哦~");
			return;
		}
		await Get(M_Post).GotoCity(this.data.carriageId);
		this.Show(this.data);
	}

	private async GetReward(): Promise<void> {
		if (!this.data.hasReward) {
			Managers.FlutterMsgMgr.ShowOneInCenter("还不能领取哦~");
			return;
		}
		const { IsSuccess, RewardList = [] } = await Get(M_Post).GetReward(this.data.carriageId);
		if (!IsSuccess) return;

		this.nd_layout.active = false;
		this.btn_reward.node.active = false;
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
		Get(C_Global).UpdateMoney();
		this.anim.Run_To_Right_Left(() => this.Show(this.data));
	}

	private async LockCarriage(): Promise<void> {
		const cost = this.data.GetLockCost();
		if (!cost) {
			BFW.UIMgr.Close(EnumWindowType.ePost);
			BFW.UIMgr.Open(EnumWindowType.eActivity, new WinActivityParams(EnumActivityType.eCycleCard));
			return;
		}
		if (this.data.isLock || !this.data.CanLock()) return;

		await Get(M_Post).LockCarriage(this.data.carriageId);
		if (this.data.isLock) CommonHelper.ShowReduceItemTip(this.btn_lock.node, cost);
		this.Show(this.data);
	}
}
