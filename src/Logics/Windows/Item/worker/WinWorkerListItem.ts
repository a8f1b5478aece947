import type { Button } from "@/Components/Button/Button";
import type { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowType, TBuilding } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import type { Label } from "@/Engine/Text/Label";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";

/** Tabs of the worker window: hired workers, and workers that the player can hire. */
export enum EnumWorkerTab {
	eHas = 0,
	eCanHire = 1,
}

/** Card for one worker in the worker window. A tap opens the worker's details. */
export class WinWorkerListItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_namequality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored lb_lv!: Label;
	@stored lb_name!: Label;
	@stored btn_info!: Button;
	/** Shown if the player can raise one of the worker's skills. */
	@stored nd_up!: Node;
	@stored nd_red!: Node;

	/** Part of the card that is visible only for hired workers. */
	@stored nd_has!: Node;
	@stored sp_buildstate!: StateSpriteFrame;
	@stored lb_build!: Label;
	@stored sp_point!: Sprite;
	@stored lb_pointcount!: Label;

	/** Part of the card that is visible only in the tab `eCanHire`. */
	@stored nd_has2!: Node;
	@stored lb_build2!: Label;
	@stored nd_unlock!: Node;
	@stored sp_reward!: Sprite;
	@stored lb_rewrd!: Label;

	private workerInfo: WorkerInfo | null = null;

	override onEnable(): void {
		this.btn_info.on("click", this.OnInfoClick, this);
	}

	override onDisable(): void {
		this.btn_info.targetOff(this);
	}

	Show(worker: WorkerInfo, tab: EnumWorkerTab): void {
		this.workerInfo = worker;
		const { config, quality, isLock, Icon } = worker;
		const canRise = worker.CanUpSkill();
		this.lb_name.text = config.name;
		this.lb_lv.text = worker.LvStr;
		this.nd_up.active = canRise;
		this.nd_red.active = isLock ? canRise : worker.CanHecheng;
		CommonHelper.SetSpriteFrame(this.sp_quality, CommonHelper.GetWorkerQualityImg(quality));
		CommonHelper.SetSpriteFrame(this.sp_namequality, CommonHelper.GetWorkerQualityImg(quality, true));
		CommonHelper.SetSpriteFrame(this.sp_icon, Icon);

		this.nd_has.active = tab === EnumWorkerTab.eHas;
		this.nd_has2.active = tab === EnumWorkerTab.eCanHire;
		if (this.nd_has.active) this.showWork(worker);
		else this.showOffer(worker);
	}

	private showWork({ storeId, PointCount, Debris_Icon }: WorkerInfo): void {
		this.lb_build.text = storeId === 0 ? "暂未入驻" : TBuilding.row(storeId).name;
		this.sp_buildstate.state = storeId === 0 ? "idle" : "active";
		this.lb_pointcount.text = String(PointCount);
		CommonHelper.SetSpriteFrame(this.sp_point, Debris_Icon);
	}

	private showOffer({ isLock, buildName, reward }: WorkerInfo): void {
		this.lb_build2.text = isLock ? "已拥有" : `可入驻:${buildName}`;
		this.lb_rewrd.text = String(reward.count);
		this.nd_unlock.active = !isLock;
		CommonHelper.SetSpriteFrame(this.sp_reward, reward.tableInfo?.icon ?? "");
	}

	private OnInfoClick(): void {
		if (this.workerInfo) BFW.UIMgr.Open(EnumWindowType.eWorkerInfo, this.workerInfo);
	}
}
