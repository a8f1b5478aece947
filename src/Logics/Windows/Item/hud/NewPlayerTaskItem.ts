import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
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
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { pointingHand } from "./pointingHand";

/** Novice task in the HUD, with its reward and a button that shows where to do the task. */
export class NewPlayerTaskItem extends Component {
	@stored btn_get!: Button;
	@stored btn_go!: Button;
	/** Hand that points at the button when the player has not touched the screen for a while. */
	@stored nd_hand!: Node;
	@stored sp_icon!: Sprite;
	@stored lb_reward!: Label;
	@stored lb_info!: RichText;
	private isAsking = false;

	override onLoad(): void {
		// `btn_go` covers `btn_get` until the task is done, so `btn_get` needs no grey look.
		this.btn_get.enableAutoGrayEffect = false;
		this.btn_get.on("click", this.GetReward, this);
		this.btn_go.on("click", this.Go, this);
	}

	UpdateTask(): void {
		const { desc, progress, isComplete, reward } = Get(M_NoviceTask);
		this.lb_info.text = `${desc}<color=#3FFF83>（${progress}）</c>`;
		this.btn_get.Interactable = isComplete;
		this.btn_go.node.active = !isComplete;
		this.UpdateHand();
		const [first] = reward;
		if (!first) return;

		this.lb_reward.text = String(first.count);
		CommonHelper.SetSpriteFrame(this.sp_icon, first.tableInfo?.icon ?? "");
	}

	UpdateHand(): void {
		this.nd_hand.active = pointingHand() === "task";
	}

	/** Takes the reward. Further taps are ignored until the request has ended. */
	private async GetReward(): Promise<void> {
		if (this.isAsking) return;

		this.isAsking = true;
		try {
			await Get(M_NoviceTask).GetTaskReward();
		} finally {
			this.isAsking = false;
		}
		Get(C_Global).UpdateMoney();
	}

	private Go(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eGotoBuildByTask, EnumTaskSystemType.eNovice, Get(M_NoviceTask).config.id);
		this.nd_hand.active = false;
	}
}
