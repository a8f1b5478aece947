/*
 * Draws one level task as a row with progress, reward and the button that suits its state, and
 * handles the taps on both buttons. `Show` stores the task, and the click handlers work on that
 * stored object. The claim itself is done by a callback that the owner registers; the row waits
 * for it and then draws the task again.
 */
import type { Button } from "@/Components/Button/Button";
import { dropStamp } from "@/Components/Other/dropStamp";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import type { LevelTaskItemInfo } from "@/Logics/MVCS/Model/M_LevelTask";

const [DONE_COLOUR, OPEN_COLOUR] = ["#3fff83", "#ff3f68"];

/** Row for one of the tasks that lead to the next player level. */
export class WinLevelTaskItem extends Component {
	@stored btn_go!: Button;
	@stored btn_get!: Button;
	@stored lb_get!: Label;
	@stored sp_bar!: Sprite;
	@stored nd_bar_full!: Node;
	@stored lb_reward_num!: Label;
	@stored sp_icon!: Sprite;
	@stored sp_quality!: Sprite;
	/** Stamp that is shown after the player has taken the reward. */
	@stored nd_sp_get!: Node;
	/** Background of the row. Changes after the player has taken the reward. */
	@stored ssf_plank!: StateSpriteFrame;
	@stored lb_info!: RichText;

	private data: LevelTaskItemInfo | null = null;
	private mReceiveRewardCb: ((configId: number) => Promise<void>) | null = null;
	private isClaiming = false;

	override onLoad(): void {
		this.btn_get.on("click", this.OnGetClick, this);
		this.btn_go.on("click", this.OnGoClick, this);
	}

	Show(task: LevelTaskItemInfo): void {
		this.data = task;
		this.UpdateItem(task);
	}

	/**
	 * Holds one callback, so a second call replaces the first. Without a callback, a tap on the
	 * claim button requests nothing.
	 */
	RegisterReceiveRewardCb(receive: (configId: number) => Promise<void>): void {
		this.mReceiveRewardCb = receive;
	}

	/**
	 * The row has three states. An open task shows `btn_go`, a complete one shows `btn_get`, and a
	 * claimed one shows neither but has the stamp and the other background.
	 */
	private UpdateItem({ isComplete, isGet, taskDesc, taskValue, taskTotal, award }: LevelTaskItemInfo): void {
		this.nd_sp_get.active = isGet;
		this.ssf_plank.state = isGet ? "claimed" : "open";
		this.nd_bar_full.active = isComplete;
		this.btn_go.node.active = !isComplete;
		this.btn_get.node.active = isComplete && !isGet;
		// With a value of 3 and a total of 10 the bar is filled to 0.3, and the text below shows
		// "(3/10)" in the open colour.
		this.sp_bar.fill = taskValue / taskTotal;

		const progress = `<color=${isComplete ? DONE_COLOUR : OPEN_COLOUR}>(${taskValue || 0}/${taskTotal})</c>`;
		// `replace` with a string changes only the first "%s", so a description has room for one
		// progress text.
		this.lb_info.text = `<outline width=2 color=#4F2B1C>${taskDesc.replace("%s", progress)}</outline>`;

		const [reward] = award;
		this.lb_reward_num.text = String(reward.count);
		CommonHelper.SetSpriteFrame(this.sp_icon, reward.tableInfo?.icon ?? "");
		CommonHelper.SetSpriteFrame(this.sp_quality, reward.QualityIcon);
	}

	private async OnGetClick(): Promise<void> {
		const task = this.data;
		// `isClaiming` stops a second tap while the first request is still running. `isGet` stops
		// a claim for a reward that was already taken.
		if (!task || task.isGet || this.isClaiming) return;

		this.isClaiming = true;
		await this.mReceiveRewardCb?.(task.configId);
		this.isClaiming = false;
		// `Show` may have given the row another task during the wait, and the old result must not
		// be drawn over it. The comparison is by object, and `isGet` is read again from that
		// object, so the stamp drops only if the callback has set it there.
		if (this.data === task) {
			this.UpdateItem(task);
			if (task.isGet) dropStamp(this.nd_sp_get);
		}
		Get(C_Global).UpdateMoney();
	}

	/**
	 * Closes the window and shows the player where to do the task. Does nothing during an animation of the window,
	 * because the window cannot close then.
	 */
	private OnGoClick(): void {
		if (!this.data || BFW.UIMgr.GetWindow(EnumWindowType.eLevel)?.Action.IsPlaying) return;

		// `data` is still set after the window is told to close, so the event can carry the task's
		// id.
		BFW.UIMgr.Close(EnumWindowType.eLevel);
		BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuildByTask, EnumTaskSystemType.eLevel, this.data.configId);
	}
}
