import type { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import type { EditBox } from "@/Engine/Controls/EditBox";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Global } from "@/Logics/Managers/NetManager/NetDataStructure";
import { EnumServerMsg } from "@/Logics/Managers/NetManager/ServerLogic/EnumServerMsg";
import { Server_Global } from "@/Logics/Managers/NetManager/ServerLogic/Server_Global";
import { SimulationServerCore } from "@/Logics/Managers/NetManager/SimulationServerCore";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { GM } from "./GM";

const HIGHEST_LEVEL = 100;

/** Console commands by the numbers of their buttons in the prefab. */
const COMMANDS: Record<string, (console: GM) => void> = {
	1: (console) => console.完成当前升级任务(),
	2: (console) => console.完成所有成就任务(),
	3: (console) => console.完成所有每日任务(),
	4: (console) => console.完成当前宝箱任务(),
	5: (console) => console.关闭新手引导(),
	6: (console) => console.神秘商人道具满(),
	7: (console) => console.驿站马车满(),
	8: (console) => console.周月卡广告次数(),
	9: (console) => console.完成所有七日任务(),
};

/** Panel for developers. Changes the player's items and level, and runs console commands. */
export class WinGm extends Component {
	@stored nd_view!: Node;
	@stored btn_gm!: Button;
	@stored btn_close!: Button;
	@stored btn_hide!: Button;
	@stored edit_gold!: EditBox;
	@stored btn_gold!: Button;
	@stored edit_diamond!: EditBox;
	@stored btn_diamond!: Button;
	@stored edit_power!: EditBox;
	@stored btn_power!: Button;
	@stored edit_lv!: EditBox;
	@stored btn_lv!: Button;
	@stored edit_ad!: EditBox;
	@stored btn_ad!: Button;

	override onEnable(): void {
		this.nd_view.active = false;
		for (const [button, handler] of this.handlers()) button.on("click", handler, this);
	}

	override onDisable(): void {
		for (const [button, handler] of this.handlers()) button.off("click", handler, this);
	}

	ShowGm(): void {
		this.nd_view.active = !this.nd_view.active;
	}

	/** Hides the button that opens the panel, or shows it again. The hidden button still reacts to taps. */
	HideGm(): void {
		const { node } = this.btn_gm;
		node.opacity = node.opacity === 255 ? 0 : 255;
	}

	OnGMGold(): void {
		this.setItem(EnumItemType.eGold, this.edit_gold);
	}

	OnGMDiamon(): void {
		this.setItem(EnumItemType.eDiamond, this.edit_diamond);
	}

	OnGMPower(): void {
		const power = numberIn(this.edit_power);
		if (power === null) return;

		this.change(({ itemDict }) => {
			itemDict[EnumItemType.ePower] = (itemDict[EnumItemType.ePower] ?? 0) + power;
		});
		Server_Global.CheckPower();
		sendCountChange(EnumItemType.ePower);
	}

	OnGMLv(): void {
		const level = numberIn(this.edit_lv);
		if (level === null || level > HIGHEST_LEVEL) return;

		this.change((global) => {
			global.playerLevel = level;
		});
		const { Lv } = Get(M_Global);
		if (Lv) Lv.lv = level;
		// The local server opens the market at a certain level.
		SimulationServerCore.BroadcastToServer(EnumServerMsg.ePlayerUpgrade, level);
		BFW.EventMgr.Emit(EnumGlobalEvent.ePlayerLevelChange, level);
		BFW.EventMgr.Emit(EnumGlobalEvent.eLevelTaskUpdate);
	}

	OnGMAd(): void {
		const cards = numberIn(this.edit_ad);
		if (cards === null) return;

		this.change(({ itemDict }) => {
			itemDict[EnumItemType.eAdCard] = cards;
		});
		sendCountChange(EnumItemType.eAdCard);
	}

	/** Runs a console command. The buttons in the prefab call this method by its name. */
	OnGmButton(_event: unknown, customEventData: string): void {
		if (typeof gm === "object") COMMANDS[Number(customEventData)]?.(gm);
	}

	private handlers(): [Button, () => void][] {
		return [
			[this.btn_gm, this.ShowGm],
			[this.btn_close, this.ShowGm],
			[this.btn_hide, this.HideGm],
			[this.btn_gold, this.OnGMGold],
			[this.btn_diamond, this.OnGMDiamon],
			[this.btn_power, this.OnGMPower],
			[this.btn_lv, this.OnGMLv],
			[this.btn_ad, this.OnGMAd],
		];
	}

	private setItem(item: EnumItemType, box: EditBox): void {
		const count = numberIn(box);
		if (count === null) return;

		this.change(({ itemDict }) => {
			itemDict[item] = count;
		});
		Get(C_Global).UpdateMoney();
	}

	/** Changes the `global` section of the save data without a request, and saves it immediately. */
	private change(act: (global: StorageData_Global) => void): void {
		const { global } = NetData.StorageData;
		act(global);
		Managers.NetMgr.Save(global);
	}
}

/** Returns the number in the input box. Returns 0 for an empty box, and null for text that is not a number. */
function numberIn({ text }: EditBox): number | null {
	const value = Number(text);
	return Number.isFinite(value) ? value : null;
}

function sendCountChange(item: EnumItemType): void {
	BFW.EventMgr.Emit(EnumItemEvent.eItemChange + item);
	BFW.EventMgr.Emit(EnumItemEvent.eItemChange);
}
