import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { type Tween, tween } from "@/Engine/Tween/Tween";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";

/** Window in which the player chooses a worker. */
export interface WorkerChoice {
	/** Id of the worker in the staff seat. 0 if the seat is free. */
	readonly currentId: number;
	readonly choosWorker: WorkerInfo | null;
	ChooseWorker(worker: WorkerInfo): void;
}

/** Card for one worker, in the window where the player chooses a worker for a staff seat. */
export class WorkerListItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_namequality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored btn_choose!: Button;
	@stored lb_lv!: Label;
	@stored lb_name!: Label;
	@stored nd_choose!: Node;
	/** Shown if the worker is not hired yet and the building's level is high enough for the worker. */
	@stored sp_1!: Node;
	/** Shown if the worker already has the staff seat. */
	@stored sp_2!: Node;
	/** Shown if the player cannot hire the worker yet, because the building's level is too low. */
	@stored nd_lock!: Node;

	private data: WorkerInfo | null = null;
	private win: WorkerChoice | null = null;
	private blink: Tween<Node> | null = null;

	override onEnable(): void {
		this.btn_choose.on("click", this.OnClick, this);
		BFW.EventMgr.On(EnumGlobalEvent.eWorkerUpLevel, this.UpdateLv, this);
	}

	override onDisable(): void {
		this.btn_choose.targetOff(this);
		BFW.EventMgr.OffTarget(this);
		this.blink?.stop();
	}

	Show(worker: WorkerInfo, win: WorkerChoice): void {
		this.data = worker;
		this.win = win;
		const { id, isLock, quality, config, buildType, Icon } = worker;
		const isCurrent = id === win.currentId;
		const canHire = CommonHelper.IsBuildingReachLevel(buildType, config.unlock_building_level);
		this.sp_2.active = isCurrent;
		this.sp_1.active = !isCurrent && !isLock && canHire;
		this.nd_lock.active = !isCurrent && !isLock && !canHire;

		this.UpdateLv();
		this.lb_name.text = config.name;
		CommonHelper.SetSpriteFrame(this.sp_icon, Icon);
		CommonHelper.SetSpriteFrame(this.sp_quality, CommonHelper.GetWorkerQualityImg(quality));
		CommonHelper.SetSpriteFrame(this.sp_namequality, CommonHelper.GetWorkerQualityImg(quality, true));
		this.showChoice(worker === win.choosWorker);
	}

	private UpdateLv(): void {
		this.lb_lv.text = this.data?.LvStr ?? "";
	}

	private showChoice(isChosen: boolean): void {
		const { nd_choose } = this;
		this.blink?.stop();
		nd_choose.active = isChosen;
		if (!isChosen) return;

		nd_choose.opacity = 255;
		this.blink = tween<Node>(nd_choose).delay(0.1).to(0.7, { opacity: 100 }).to(0.7, { opacity: 255 }).repeat();
		this.blink.start();
	}

	private OnClick(): void {
		if (this.data) this.win?.ChooseWorker(this.data);
	}
}
