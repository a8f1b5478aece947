import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";
import { EnumGlobalEvent } from "../Defines/EnumGlobalEvent";
import { M_Global } from "../MVCS/Model/M_Global";
import { M_LevelTask } from "../MVCS/Model/M_LevelTask";

/** Shows the player's level, and how many tasks of this level are done. */
export class ExpValueComponent extends Component {
	@stored lb_lv!: Label;
	@stored lb_bar!: Label;
	@stored sp_bar!: Sprite;
	/** Label for the player's title. */
	@stored lb_zhiji: Label | null = null;

	override onEnable(): void {
		BFW.EventMgr.On(EnumGlobalEvent.eLevelTaskUpdate, this.UpdateLv, this);
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.UpdateLv, this);
		this.UpdateLv();
	}

	override onDestroy(): void {
		BFW.EventMgr.OffTarget(this);
	}

	/** Updates the level and the number of finished tasks. Shows "0/0" if the level has no tasks. */
	private UpdateLv(): void {
		const { Lv, LvStr } = Get(M_Global);
		const tasks = Get(M_LevelTask);
		this.lb_lv.text = Lv.LvStr;
		this.lb_bar.text = `${tasks.CurTaskCompleteCount() || 0}/${tasks.CurLevelTaskCount() || 0}`;
		this.sp_bar.fill = tasks.CurLevelTaskProgress() || 0;
		if (this.lb_zhiji) this.lb_zhiji.text = LvStr;
	}
}
