import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { C_Sponsor } from "@/Logics/MVCS/Control/C_Sponsor";

/** The sponsor on the map. A tap on him opens his offer. */
export class NpcSponsors extends Component {
	@stored Button_click!: Button;

	override onEnable(): void {
		this.Button_click.on("touch-end", this.click, this);
	}

	override onDisable(): void {
		this.Button_click.off("touch-end", this.click, this);
	}

	/** He may have left just now. */
	private click(): void {
		engine.platform.console.log("点击赞助商");
		if (Get(C_Sponsor).IsComeIn()) BFW.UIMgr.Open(EnumWindowType.eSponsor);
		BFW.EventMgr.Emit(EnumGlobalEvent.eClickNpcSponsors);
	}
}
