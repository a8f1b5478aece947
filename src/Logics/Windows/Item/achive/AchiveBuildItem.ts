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

/** Tab for one level of the hero statue. */
export class AchiveBuildItem extends Component {
	@stored sp_quality!: Sprite;
	@stored sp_icon!: Sprite;
	@stored nd_choose!: Node;
	@stored nd_lock!: Node;
	@stored btn_chooose!: Button;
	/** Despite the name, true if the statue has reached the tab's level. */
	isLock = false;
	private index = 0;
	private win: Owner | null = null;

	override onLoad(): void {
		this.btn_chooose.on("click", this.OnChooseClick, this);
	}

	/** Shows the tab of level `index` + 1. `level` is the statue's current level. */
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
