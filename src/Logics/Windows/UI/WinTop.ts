/*
 * Shows the counts of heroes and monsters in the top bar, opens other windows from its buttons,
 * and switches between two looks. The bar listens to the window manager: `OnWinOpen` and
 * `OnWinClose` keep the set `mOpenWins`, and this set decides whether `Node_head` or
 * `Node_movenode` is visible. The counts are refreshed separately, through global events.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { GUIDE_WINDOWS, HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import type { WinTopBehavior } from "../Behavior/WinTopBehavior";

/** While one of these windows is open, the top bar also shows the jade tokens. */
const STAFF_WINDOWS: readonly string[] = [EnumWindowType.eChooseWorker, EnumWindowType.eWorkerInfo];

/** Bar at the top of the screen with the player's level, gold and diamonds. */
@BFW.Decorator.RegisterWindow
export class WinTop extends BFW_Window<WinTopBehavior> {
	protected override mKey: string = EnumWindowType.eHudTop;
	protected override mLayerType = EnumWindowLayerType.eSecondFixedUI;
	protected override mMaskType = EnumMaskType.eNone;
	protected override mIsBlockInput = false;
	/**
	 * Keys of the open windows that change the bar. As this is a set, opening the same window
	 * twice counts once.
	 */
	private readonly mOpenWins = new Set<string>();
	/** Windows that do not change the top bar. */
	private readonly unCheckWin = [...HUD_WINDOWS, ...GUIDE_WINDOWS];

	override OnLoad(): void {
		const { Behavior } = this;
		// Returns a function, so that the window opens on the tap and not while the buttons are
		// being connected.
		const open = (window: string, data?: unknown) => () => BFW.UIMgr.Open(window, data);
		this.onTap(Behavior.Button_enemy, CommonHelper.OpenWinMonsterList);
		this.onTap(Behavior.Button_hero, open(EnumWindowType.eHeroList));
		this.onTap(Behavior.Button_setting, open(EnumWindowType.eSetting));
		this.onTap(Behavior.Button_level, open(EnumWindowType.eLevel));
		this.onTap(Behavior.Button_move, open(EnumWindowType.eLevel));
		this.onTap(Behavior.Button_goldad, open(EnumWindowType.eCoinAd, EnumItemType.eGold));
		this.onTap(Behavior.Button_diamonad, open(EnumWindowType.eCoinAd, EnumItemType.eDiamond));
		BFW.UIMgr.RegisterBeforeOpenWindowEvent(this.OnWinOpen, this);
		BFW.UIMgr.RegisterAfterCloseWindowEvent(this.OnWinClose, this);
	}

	/**
	 * Starts with the normal look and fresh counts, then refreshes the counts whenever the level,
	 * the heroes or the monsters change.
	 */
	override OnOpen(): void {
		this.HideMoveNode();
		this.UpdateHeroEnemy();
		this.onEvent(EnumGlobalEvent.ePlayerLevelChange, this.UpdateHeroEnemy);
		this.onEvent(EnumGlobalEvent.eRefreshWinHeroList, this.UpdateHeroEnemy);
		this.onEvent(EnumGlobalEvent.eRefreshWinMonsterList, this.UpdateHeroEnemy);
	}

	UpdateHeroEnemy(): void {
		const { HeroCountProgressStr, MonsterCountProgressStr } = Get(M_Game);
		this.Behavior.Label_herocount.text = HeroCountProgressStr;
		this.Behavior.Label_enemycount.text = MonsterCountProgressStr;
	}

	/**
	 * `Node_movenode` and `Node_head` replace each other, so both must be switched together, here
	 * and in `HideMoveNode`.
	 */
	ShowMoveNode(): void {
		this.Behavior.Node_movenode.active = true;
		this.Behavior.Node_head.active = false;
	}

	HideMoveNode(): void {
		this.Behavior.Node_movenode.active = false;
		this.Behavior.Node_head.active = true;
	}

	/** Updates the top bar before a window opens. Ignores the windows in `unCheckWin`. */
	private OnWinOpen(key: string): void {
		// Without this check, an open HUD window would stay in `mOpenWins` and keep `Node_head`
		// hidden.
		if (this.unCheckWin.includes(key)) return;

		this.mOpenWins.add(key);
		if (STAFF_WINDOWS.includes(key)) this.Behavior.Node_yupai.active = true;
		this.ShowMoveNode();
	}

	/** Updates the top bar after a window has closed. */
	private OnWinClose(key: string): void {
		// Needs no check of `unCheckWin`, because deleting a key that was never added changes
		// nothing.
		this.mOpenWins.delete(key);
		if (STAFF_WINDOWS.includes(key)) this.Behavior.Node_yupai.active = false;
		// The normal look returns only with the last window. If two windows are open and one
		// closes, the size is still 1 and `Node_head` stays hidden.
		if (this.mOpenWins.size === 0) this.HideMoveNode();
	}
}
