/*
 * Draws the day tabs, the goals of the chosen day or its countdown, and the reward for the whole
 * day. A click on a tab and a redraw through `Show` both end in `OnBtnClick`, which stores the day
 * and then draws the parts. The goal list looks up its rows in `mItemInfos` by index, so that
 * array is filled before the list is reset. After a reward request, the redraw is left to the data
 * event.
 */
import type { Button } from "@/Components/Button/Button";
import type { ButtonColours } from "@/Components/Other/ButtonColours";
import { showRows } from "@/Components/Other/showRows";
import type { ScrollViewLayout } from "@/Components/ScrollView/ScrollViewLayout";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { TSevenTargetReward } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { claimableFirst } from "@/Logics/Commons/claimableFirst";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_SevenDayGoal, type SevenDayItemInfo } from "@/Logics/MVCS/Model/M_SevenDayGoal";
import { Util_Time } from "@/Utils/Util_Time";
import { ItemComponent } from "../ItemComponent";
import { ActivityChild } from "./ActivityChild";
import { SevenDayGoalItem } from "./SevenDayGoalItem";
import { dayName, type SevenDayTab } from "./SevenDayTab";

/** Page with the goals of the player's first seven days. Shows the goals of one day at a time. */
export class ActivitySevenDayGoal extends ActivityChild {
	@stored nd_btn_temp!: SevenDayTab;
	@stored ly_btns!: Node;
	@stored rt_top_desc!: RichText;
	/** Parent of the cells for the day's rewards. */
	@stored nd_top_rewards!: Node;
	@stored btn_top_get!: Button;
	@stored look_top_get!: ButtonColours;
	@stored sp_red!: Node;
	@stored sp_top_get!: Node;
	/** Shown in place of the goals while the chosen day is still locked. */
	@stored nd_lock!: Node;
	@stored lb_unlock_time!: Label;
	@stored ScrollViewLayout_list!: ScrollViewLayout;

	/** Index of the chosen day. The choice is kept when the window closes. */
	private mIndex = 0;
	private mTabs: SevenDayTab[] = [];
	/**
	 * Goals in the order of the rows. Keeps the goals of the last open day while a locked day is
	 * shown.
	 */
	private mItemInfos: SevenDayItemInfo[] = [];
	/** Index of the day whose rewards are shown. -1 before the first day is shown. */
	private mRewardDay = -1;
	/** Time since the last update of the countdown, in seconds. */
	private mDt = 0;

	override onLoad(): void {
		this.ScrollViewLayout_list.RegisterUpdateItemCb(SevenDayGoalItem, (row, index) => row.Show(this.mItemInfos[index]));
		this.btn_top_get.on("click", this.OnGetRewardClick, this);
		BFW.EventMgr.On(EnumGlobalEvent.eSevenDayGoalDataUpdate, this.refresh, this);
	}

	override onDestroy(): void {
		BFW.EventMgr.OffTarget(this);
	}

	override update(dt: number): void {
		this.mDt += dt;
		// Time also adds up while no countdown is visible. The label can therefore be updated at
		// once when a locked day appears, and then about twice a second.
		if (this.mDt < 0.5 || !this.nd_lock.active) return;

		this.mDt = 0;
		this.showUnlockTime();
	}

	override Show(): void {
		// Builds the tabs at the first call, and again only if the number of days differs.
		// Otherwise each data event would add one more click listener to the tabs.
		if (this.mTabs.length !== this.mM_SevenDayGoal.dayCount) this.CreateBtnList();
		this.OnBtnClick(this.mIndex);
	}

	OnBtnClick(day: number): void {
		if (day !== this.mIndex) this.ScrollViewLayout_list.StopScroll();
		// Has to be set before the parts are drawn, because `showUnlockTime` reads the day from
		// here.
		this.mIndex = day;
		for (const [index, { ssf_state }] of this.mTabs.entries()) ssf_state.state = index === day ? "active" : "idle";
		this.ShowTaskInfo(day);
		this.ShowTopReward(day);
	}

	private get mM_SevenDayGoal(): M_SevenDayGoal {
		return Get(M_SevenDayGoal);
	}

	private refresh(): void {
		if (this.node.isLive) this.Show();
	}

	private CreateBtnList(): void {
		const days = Array.from({ length: this.mM_SevenDayGoal.dayCount }, (_, day) => day);
		const list = { template: this.nd_btn_temp, parent: this.ly_btns, name: "btn" };
		this.mTabs = showRows(list, days, (tab, day) => {
			tab.Init(day, days.length);
			tab.btn.on("click", () => this.chooseDay(day), this);
		});
	}

	private chooseDay(day: number): void {
		// Has to be compared before `OnBtnClick`, which overwrites `mIndex`. Afterwards the two
		// would always be equal.
		const isOther = day !== this.mIndex;
		this.OnBtnClick(day);
		// `OnBtnClick` has just set `nd_lock` for the new day. A second click on the same tab
		// leaves the list where it is.
		if (isOther && !this.nd_lock.active) this.ScrollViewLayout_list.ScrollTo({ x: 0, y: 1 });
	}

	private ShowTaskInfo(day: number): void {
		const isLocked = this.mM_SevenDayGoal.IsLockByIndexDay(day);
		this.nd_lock.active = isLocked;
		this.ScrollViewLayout_list.node.active = !isLocked;
		if (isLocked) {
			this.showUnlockTime();
			return;
		}
		this.mItemInfos = this.mM_SevenDayGoal.GetItemInfoByDay(day).sort(claimableFirst);
		this.ScrollViewLayout_list.ResetData(this.mItemInfos.length);
	}

	private showUnlockTime(): void {
		const end = this.mM_SevenDayGoal.GetUnlockTimeStamp(this.mIndex);
		this.lb_unlock_time.text = `${Util_Time.TimeStampToFormatTimeStr_Hour(NetData.TimeStamp, end)} 后解锁`;
	}

	private ShowTopReward(day: number): void {
		// The rewards depend only on the day, so a redraw for the same day keeps the cells. The
		// button below depends on progress and is updated each time.
		if (this.mRewardDay !== day) this.showRewards(day);
		const canGet = this.mM_SevenDayGoal.CanGetThisDayReward(day);
		// That the reward was taken follows from two other facts: all goals are complete, but
		// there is nothing to claim. A day with open goals gives false and shows the "未完成" button,
		// and a claimable day gives false and shows the green one.
		const isGet = this.mM_SevenDayGoal.IsCompleteDayTask(day) && !canGet;
		this.btn_top_get.node.active = !isGet;
		this.sp_top_get.active = isGet;
		this.sp_red.active = canGet;
		this.look_top_get.Show(canGet ? "green" : "wood", canGet ? "领取" : "未完成");
	}

	private showRewards(day: number): void {
		this.mRewardDay = day;
		this.rt_top_desc.text = `<color=#4f2b1c>完成</c><color=#ff3f68>${dayName(day)}</c><color=#4f2b1c>所有目标能获得以下奖励哦~</c>`;
		// Days count from 0 here, but the table rows from 1. Day 0 reads row 1, and day 6 reads
		// row 7.
		const rewards = CommonHelper.ChangeToItemList(TSevenTargetReward.row(day + 1).reward);
		// The cells are fixed children that each day reuses. With 4 cells and 3 rewards, cells 0
		// to 2 are filled and cell 3 is hidden. Rewards beyond the last cell are not shown.
		for (const [index, cell] of this.nd_top_rewards.children.entries()) {
			cell.active = index < rewards.length;
			if (cell.active) cell.getComponent(ItemComponent)?.Show(rewards[index], false);
		}
	}

	private async OnGetRewardClick(): Promise<void> {
		await this.mM_SevenDayGoal.GetDayReward(this.mIndex);
		Get(C_Global).UpdateMoney();
	}
}
