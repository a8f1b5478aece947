import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType, TItem, TMonsterArena } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { MonsterInfo } from "@/Logics/MVCS/Model/MonsterInfo";
import { Util_String } from "@/Utils/Util_String";
import type { WinEnemyListBehavior } from "../Behavior/WinEnemyListBehavior";
import { EnemyListItem } from "../Item/EnemyListItem";

/** Height of the list with and without the panel for extending the arena, in design units. */
const HEIGHT = { short: 650, long: 820 };

/** Horizontal position of the price button in design units, beside the ad button or alone. */
const PRICE_X = { beside: 52, alone: 196 };

/** Window with the list of monsters. The player sends monsters into the arena here, and extends the arena. */
@BFW.Decorator.RegisterWindow
export class WinEnemyList extends BFW_Window<WinEnemyListBehavior> {
	protected override mKey: string = EnumWindowType.eEnemyList;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	private mEnemyList: MonsterInfo[] = [];
	private isFull = false;

	override OnLoad(): void {
		const { ScrollViewLayout_List, Button_close, ADStateComponent_ad } = this.Behavior;
		const showRow = (row: EnemyListItem, index: number) => row.Show(this.mEnemyList[index], this.isFull);
		ScrollViewLayout_List.RegisterUpdateItemCb(EnemyListItem, showRow);
		ADStateComponent_ad.adEndCallback = () => Get(C_Game).ExtendMonsterCount(true);
		this.onTap(Button_close, this.close);
		const { mlight_kuojian } = Get(M_Global);
		const showLight = () => this.OnVMLightActiveCb(mlight_kuojian.Value);
		mlight_kuojian.BeginBind().AddCallback(showLight).Sync().Run().EndBind();
	}

	override OnOpen(): void {
		this.UpdateEnemyList();
		this.onEvent(EnumGlobalEvent.eRefreshWinMonsterList, this.UpdateEnemyList);
		this.onEvent(EnumGlobalEvent.ePlayerLevelChange, this.UpdateEnemyList);
	}

	override OnRegisterEvent(): void {
		this.onTap(this.Behavior.Button_kuojian, this.OnClickKuojian);
	}

	private UpdateEnemyList(): void {
		const { Label_count, ScrollViewLayout_List } = this.Behavior;
		Label_count.text = this.mM_Game.MonsterCountProgressStr;
		this.isFull = !this.mM_Game.CanAddMonster;
		this.mEnemyList = this.mM_Game.CurMonsterList;
		this.showExtension();
		ScrollViewLayout_List.ResetData(this.mEnemyList.length);
	}

	private get mM_Game(): M_Game {
		return Get(M_Game);
	}

	/** Shows the price for one more place in the arena. Hides the panel if the arena has its largest size. */
	private showExtension(): void {
		const { Node_layout, Node_List, Button_kuojian, Button_ad, Sprite_icon1, Label_price } = this.Behavior;
		const cost = TMonsterArena.getConfig(this.mM_Game.MonsterLimitCount)?.cost ?? [];
		Node_layout.active = cost.length > 0;
		Node_List.height = cost.length > 0 ? HEIGHT.short : HEIGHT.long;
		if (cost.length === 0) return;

		const [item, count] = cost[0];
		CommonHelper.SetSpriteFrame(Sprite_icon1, TItem.row(item).icon);
		Label_price.text = Util_String.TransformNumber(count);
		Button_kuojian.node.active = cost.length > 1 || item !== EnumItemType.eAdCard;
		Button_ad.node.active = cost.length > 1 || item === EnumItemType.eAdCard;
		const x = Button_ad.node.active ? PRICE_X.beside : PRICE_X.alone;
		Button_kuojian.node.x = x;
		this.Behavior.Node_light.x = x;
	}

	private OnVMLightActiveCb(isLit: boolean): void {
		this.Behavior.Node_light.active = isLit;
	}

	private OnClickKuojian(): void {
		const cost = this.mM_Game.ExtendMonsterCost;
		// Read only here, because `CanExtendMonster` opens the offer of an ad if the player cannot pay.
		if (!cost || !this.mM_Game.CanExtendMonster) return;

		const { node } = this.Behavior.Button_kuojian;
		CommonHelper.ShowReduceItemTip(node, cost);
		Get(C_Game).ExtendMonsterCount(false);
		engine.touches.ignoreDoubleTap(node); // A quick second tap must not buy a second place.
	}
}
