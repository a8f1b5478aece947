import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumSystem, TSystem } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { Managers } from "@/Logics/Managers/Managers";

/** Cover over the button of a locked system. A tap tells the player how to unlock the system. */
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
		// `SystemISLock` returns true if the system is unlocked. A system never locks again.
		if (CommonHelper.SystemISLock(this.systemId)) this.node.active = false;
	}

	private ShowTip(): void {
		Managers.FlutterMsgMgr.ShowOneInCenter(TSystem.row(this.systemId).tips);
	}
}
