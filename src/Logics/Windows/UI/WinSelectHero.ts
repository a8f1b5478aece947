/*
 * Lets the player pick heroes from cards until no selection is left. Opening fills the title and
 * the cards from the game model. Each tap sends the card's id to the controller, updates the look
 * of that card and reads the remaining count again. When the count reaches 0, the window closes
 * itself and the controller creates the heroes.
 */
import { showRows } from "@/Components/Other/showRows";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumMaskType, EnumWindowLayerType } from "@/Core/BaseFrameWork/UI/Define_UI";
import { BFW_Window } from "@/Core/BaseFrameWork/UI/Window/BFW_Window";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { EnumGuide_TriggerGuideId } from "@/Logics/Managers/GuideManager/EnumGuide_TriggerGuideId";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Game } from "@/Logics/MVCS/Control/C_Game";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import type { WinSelectHeroBehavior } from "../Behavior/WinSelectHeroBehavior";
import type { WinSelectHero_Hero } from "../Item/WinSelectHero_Hero";

/** Window in which the player selects heroes for the town. Closes after the last possible selection. */
@BFW.Decorator.RegisterWindow
export class WinSelectHero extends BFW_Window<WinSelectHeroBehavior> {
	protected override mKey: string = EnumWindowType.eSelectHero;
	protected override mLayerType = EnumWindowLayerType.eSecondUI;
	protected override mMaskType = EnumMaskType.eSelf;
	private mM_Game!: M_Game;
	private mC_Game!: C_Game;
	private mHeroItemList: readonly WinSelectHero_Hero[] = [];

	/**
	 * Empty before the first opening. The field is set again at each opening, so callers should
	 * read it anew instead of keeping the list.
	 */
	get HeroItemList(): readonly WinSelectHero_Hero[] {
		return this.mHeroItemList;
	}

	override OnLoad(): void {
		this.mM_Game = Get(M_Game);
		this.mC_Game = Get(C_Game);
	}

	override OnOpen(): void {
		this.RefreshTitle();
		this.RefreshHeroList();
	}

	override OnClose(): void {
		// Runs at each close, also when the player has not used up the selections.
		Managers.GuideMgr.TriggerSubGuide(EnumGuide_TriggerGuideId.eCloseWinSelect);
	}

	private RefreshTitle(): void {
		this.Behavior.Label_Title.text = `请选择${this.mM_Game.CanSelectHeroCount}位英雄`;
	}

	private RefreshHeroList(): void {
		const { WinSelectHero_Hero_Hero: template, Node_HeroContainer: parent } = this.Behavior;
		this.mHeroItemList = showRows({ template, parent, name: "hero" }, this.mM_Game.findHeroList, (card, hero) => {
			card.Refresh(hero);
			// The handler reads the id from the card at the time of the tap, not when the list is
			// filled.
			this.onTap(card.Button_Hero, () => this.OnHeroItemClickHandler(card));
		});
	}

	private OnHeroItemClickHandler(card: WinSelectHero_Hero): void {
		// The selection must come first, because the title and the check for 0 read the count
		// after it.
		card.RefreshSelect(this.mC_Game.SelectHero(card.Uid));
		this.RefreshTitle();
		if (this.mM_Game.CanSelectHeroCount === 0) this.finish();
	}

	/** Closes the window and calls the selected heroes. Further taps are ignored. */
	private finish(): void {
		// Ends the taps before closing starts, so that no late tap can reach `SelectHero` or start
		// `finish` twice.
		this.EndListeners();
		this.close();
		this.mC_Game.CreateFindHero();
	}
}
