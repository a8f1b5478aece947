import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TLevelChatConfig } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import type { WinLevelUpBehavior } from "../Behavior/WinLevelUpBehavior";
import { WinOpenChestParms } from "./WinOpenChest";

/** Horizontal positions of the text and the speaker, for a speaker on each side, in design units. */
const SIDES = { left: { words: 130, speaker: -183 }, right: { words: -121, speaker: 178 } };

/** Window with a short talk about the new level. Not in use: the game never opens this window. */
@BFW.Decorator.RegisterWindow
export class WinLevelUp extends BFW_Window<WinLevelUpBehavior> {
	protected override mKey: string = EnumWindowType.elevelUp;
	protected override mLayerType = EnumWindowLayerType.eTop;
	protected override mMaskType = EnumMaskType.eShare;
	/** Id of the next line in `TLevelChatConfig`. 0 if the current line is the last. */
	private nextId = 0;

	override OnLoad(): void {
		this.onTap(this.Behavior.Button_back, this.OnNextClick);
	}

	override async OnOpen(chatId = 0): Promise<void> {
		if (chatId) {
			this.ShowLine(chatId);
			return;
		}
		await engine.waits.nextFrame(); // A window cannot be closed before its open action has started.
		this.close();
	}

	private ShowLine(id: number): void {
		const { role_sf, is_right, centent, next_id } = TLevelChatConfig.row(id);
		const { Sprite_icon, Node_item, Label_Info } = this.Behavior;
		const side = is_right ? SIDES.right : SIDES.left;
		this.nextId = next_id;
		CommonHelper.SetSpriteFrame(Sprite_icon, role_sf);
		Label_Info.text = centent;
		Sprite_icon.node.x = side.speaker;
		Node_item.x = side.words;
	}

	private async OnNextClick(): Promise<void> {
		if (this.nextId) {
			this.ShowLine(this.nextId);
			return;
		}
		await BFW.UIMgr.Open(EnumWindowType.eOpenChest, new WinOpenChestParms(0, Get(C_Global).GetLvReward()));
		this.close();
	}
}
