import type { Button } from "@/Components/Button/Button";
import { TAchievementLevelInfo } from "@/Datas/TableConfig";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";

const [LIT, DIM] = [0xffffff, 0x9a7a66];

interface Owner {
	readonly chooseIndex: number;
	ChooseBuild(index: number): void;
}

/** A tab for each material in which the hero statue is cast. */
export class AchiveBuildItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored nd_choose!: Node;
	@stored nd_lock!: Node;
	@stored btn_chooose!: Button;
	/** True: the statue has reached this level. */
	isLock = false;
	private index = 0;
	private win: Owner | null = null;

	override onLoad(): void {
		this.btn_chooose.on("click", this.OnChooseClick, this);
	}

	/** The tab of level `index` + 1. */
	Show(index: number, level: number, win: Owner): void {
		this.index = index;
		this.win = win;
		this.isLock = level > index;
		this.nd_lock.active = !this.isLock;
		this.nd_choose.active = win.chooseIndex === index;
		this.sp_icon.node.color = this.isLock ? LIT : DIM;
		CommonHelper.SetSpriteFrame(this.sp_icon, TAchievementLevelInfo.row(index + 1).icon);
	}

	private OnChooseClick(): void {
		if (this.isLock) this.win?.ChooseBuild(this.index);
		else Managers.FlutterMsgMgr.ShowOneInCenter(`英雄雕像${this.index + 1}级可解锁`);
	}
}
