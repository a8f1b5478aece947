import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { buildingOfTask, EnumTaskType, EnumWindowType, TPlayerLevelTask } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { Managers } from "@/Logics/Managers/Managers";
import { M_BuildCave } from "@/Logics/MVCS/Model/M_BuildCave";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { goodsOrMonsterTypesOf } from "./TaskBase";

/** Shows a pointing hand in the window where the player can do the current novice task. */
export default class TaskNoviceGuide {
	private mM_Novice!: M_NoviceTask;
	private mIsInTaskWindow = false;
	private mWinName = "";
	/** Open windows in the order in which they were opened. */
	private wins: string[] = [];
	/** Window in which the pointing hand stays hidden, because another task has led the player there. Otherwise empty. */
	private mOtherTaskWin = "";

	init(): void {
		this.mM_Novice = Get(M_NoviceTask);
		if (this.mM_Novice.isAllDone) return;

		this.registerEvent();
		this.wins = [];
	}

	registerEvent(): void {
		BFW.UIMgr.RegisterAfterOpenWindowEvent(this.openWin, this);
		BFW.UIMgr.RegisterBeforeCloseWindowEvent(this.closeWin, this);
		BFW.UIMgr.RegisterAfterCloseWindowEvent(this.afterCloseWin, this);
		BFW.EventMgr.On(EnumGlobalEvent.eGotoBuildByTask, this.goTo, this);
		// The player may have bought the seat or slot at which the hand points. Then the hand must move.
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateExp, this.checkAndShowGuide, this);
		// The guide has its own pointing hand. During a guide, the hand for the novice task must be hidden.
		BFW.EventMgr.On(EnumGlobalEvent.eStartGuide, this.checkAndShowGuide, this);
		BFW.EventMgr.On(EnumGlobalEvent.eFinishGuide, this.checkAndShowGuide, this);
	}

	/**
	 * Hides the novice task's pointing hand in the store or cave to which another task sends the player. The hand stays
	 * if both tasks have the same type and the same building.
	 */
	goTo(system: EnumTaskSystemType, taskId: number): void {
		const { config } = this.mM_Novice;
		const other = (system !== EnumTaskSystemType.eNovice && TPlayerLevelTask.getConfig(taskId)) || config;
		const building = buildingOfTask(other);
		const isSame = other.target_type === config.target_type && building === buildingOfTask(config);
		const leadsElsewhere = !isSame && building > 0 && CommonHelper.IsUnlockBuilding(building);
		this.mOtherTaskWin = leadsElsewhere ? other.go_window : "";
		if (leadsElsewhere) Get(M_BuildStore).HideFinger(building);
	}

	/** Returns whether the window `mOtherTaskWin` is open. */
	isInOtherTaskWindow(): boolean {
		return this.wins.includes(this.mOtherTaskWin);
	}

	openWin(key: string): void {
		this.checkTopWindow(key);
		this.wins.push(key);
	}

	closeWin(key: string): void {
		if (key === this.mM_Novice.config.go_window) {
			this.mIsInTaskWindow = false;
			this.mWinName = "";
		}
		if (key === this.mOtherTaskWin) this.mOtherTaskWin = "";
		this.wins = this.wins.filter((win) => win !== key);
	}

	afterCloseWin(): void {
		this.checkTopWindow(this.wins.at(-1));
	}

	canShowGuide(): boolean {
		const isFree = !Managers.GuideMgr.IsMainGuiding && this.mOtherTaskWin !== this.mWinName;
		return this.mIsInTaskWindow && isFree && !this.mM_Novice.isComplete;
	}

	guideShow(): void {
		this.deliveryMessage(this.canShowGuide());
	}

	/** Updates the pointing hand if the window of the current task is on top. */
	checkAndShowGuide(): void {
		if (this.mIsInTaskWindow) this.guideShow();
	}

	/** Updates the pointing hand for the next task, after the player has claimed a reward. */
	getRewardAndCheck(): void {
		const player = Get(M_Global);
		// The hand of the old task stays in the HUD, and in closed windows, until it is hidden here.
		if (player.mlight_power.Value) player.CheckPowerLight(false);
		if (player.mlight_kuojian.Value) player.CheckKuojianLight(false);
		Get(M_Game).CheckNewerMission_MonsterPutOn(false);
		Get(M_BuildStore).FindMinConsumeUnlock(false);
		Get(M_BuildCave).FindAttachFirstCanProduct(1, false);
		this.afterCloseWin();
	}

	inTheTaskWin(): boolean {
		return this.mIsInTaskWindow;
	}

	deliveryMessage(isShow: boolean): void {
		const rules: Record<string, (isShow: boolean) => void> = {
			[EnumWindowType.eBuildStore]: this.buildStoreGuideRule,
			[EnumWindowType.eBuildCave]: this.buildCaveGuideRule,
			[EnumWindowType.eEnemyList]: this.enemylistGuideRule,
			[EnumWindowType.eHud]: this.hudGuideRule,
			[EnumWindowType.eHudTop]: this.hudGuideRule,
		};
		rules[this.mWinName]?.call(this, isShow);
	}

	buildStoreGuideRule(isShow: boolean): void {
		const stores = Get(M_BuildStore);
		// Hides the old hand. The player may have bought or used the seat or slot at which it pointed.
		stores.FindMinConsumeUnlock(false);
		if (!isShow || buildingOfTask(this.mM_Novice.config) !== stores.mBuildId) return;

		const { target_type, item_type_args } = this.mM_Novice.config;
		const showHandForGoods = (point: (itemId: number, isShow: boolean) => void) => {
			for (const id of this.taskAimChangeToItemList(item_type_args)) point.call(stores, id, true);
		};
		const showHand: Partial<Record<EnumTaskType, () => void>> = {
			[EnumTaskType.eUplevelBuild]: () => stores.FindMinConsumeUnlock(true),
			[EnumTaskType.eSellProp]: () => showHandForGoods(stores.FindAttachFirstCargo),
			[EnumTaskType.eProductCargo]: () => showHandForGoods(stores.FindAttachFirstCanProduct),
			[EnumTaskType.eUnlockHeroSlot]: () => stores.FindLockHeroMinConsume(true),
			[EnumTaskType.eUnlockCargoSlot]: () => stores.FindLockCargoMinConsume(true),
			[EnumTaskType.eAddStaffToSlot]: () => stores.FindEmptyStaff(true),
		};
		showHand[target_type]?.();
	}

	buildCaveGuideRule(isShow: boolean): void {
		const caves = Get(M_BuildCave);
		const { target_type, item_type_args } = this.mM_Novice.config;
		if (buildingOfTask(this.mM_Novice.config) !== caves.mBuildId) caves.FindAttachFirstCanProduct(1, false);
		else if (target_type === EnumTaskType.eCatchMonster) {
			const types = this.taskAimChangeToMonsterTypeList(item_type_args);
			const isFound = types.some((type) => caves.FindAttachFirstCanProduct(type, isShow));
			if (!isFound) caves.FindAttachFirstCanProduct(1, false); // hides the hand, because no suitable cage is free
		}
	}

	enemylistGuideRule(isShow: boolean): void {
		const { target_type } = this.mM_Novice.config;
		if (target_type === EnumTaskType.ePutInMonster) Get(M_Game).CheckNewerMission_MonsterPutOn(isShow);
		else if (target_type === EnumTaskType.eColosseumExtension) Get(M_Global).CheckKuojianLight(isShow);
	}

	hudGuideRule(isShow: boolean): void {
		const { target_type } = this.mM_Novice.config;
		const isAboutHeroes = target_type === EnumTaskType.eEntertainHero || target_type === EnumTaskType.eRecruitHero;
		if (isAboutHeroes) Get(M_Global).CheckPowerLight(isShow);
	}

	taskAimChangeToItemList(groups: readonly number[]): readonly number[] {
		return goodsOrMonsterTypesOf(groups);
	}

	taskAimChangeToMonsterTypeList(groups: readonly number[]): readonly number[] {
		return goodsOrMonsterTypesOf(groups);
	}

	/**
	 * Updates the pointing hand if the current novice task leads to the window on top. `key` is the key of this window,
	 * or undefined if no window is open.
	 */
	private checkTopWindow(key: string | undefined): void {
		this.mIsInTaskWindow = key !== undefined && key === this.mM_Novice.config.go_window;
		if (!this.mIsInTaskWindow || !key) return;

		this.mWinName = key;
		this.guideShow();
	}
}
