import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumSystem, TSystem } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";

/** Covers the way into a system until the player has its level, and tells which that is. */
export class SystemUnlockItem extends Component {
	@stored btn_unlock!: Button;
	@stored systemId = EnumSystem.eNewTask;

	override onEnable(): void {
		this.btn_unlock.on("click", this.ShowTip, this);
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.Check, this);
		this.Check();
	}

	override onDisable(): void {
		this.btn_unlock.targetOff(this);
		BFW.EventMgr.OffTarget(this);
	}

	private Check(): void {
		if (CommonHelper.SystemISLock(this.systemId)) this.node.active = false; // for good: no system closes again
	}

	private ShowTip(): void {
		Managers.FlutterMsgMgr.ShowOneInCenter(TSystem.row(this.systemId).tips);
	}
}
