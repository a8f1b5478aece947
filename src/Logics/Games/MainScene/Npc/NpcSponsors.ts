import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { C_Sponsor } from "@/Logics/MVCS/Control/C_Sponsor";

/** Sponsor on the map. A tap on the sponsor opens the sponsor's offer. */
export class NpcSponsors extends Component {
	@stored Button_click!: Button;

	override onEnable(): void {
		this.Button_click.on("click", this.click, this);
	}

	override onDisable(): void {
		this.Button_click.off("click", this.click, this);
	}

	/** Opens the sponsor's offer if the sponsor's visit is not over yet. Sends an event in any case. */
	private click(): void {
		engine.platform.console.log("点击赞助商");
		if (Get(C_Sponsor).IsComeIn()) BFW.UIMgr.Open(EnumWindowType.eSponsor);
		BFW.EventMgr.Emit(EnumGlobalEvent.eClickNpcSponsors);
	}
}
