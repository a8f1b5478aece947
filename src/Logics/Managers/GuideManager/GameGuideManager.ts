import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumWindowType, TMainGuide, TSubGuide } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { emitEach } from "@/Logics/Commons/emitEach";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { NetData } from "../NetManager/NetData";
import { EnumGuide_TriggerGuideId } from "./EnumGuide_TriggerGuideId";
import { GameShowConditionInput } from "./GameShowConditionInput";
import { GameTriggerConditionInput } from "./GameTriggerConditionInput";
import * as GuideDefine from "./GuideDefine";
import { GuideDisplay } from "./GuideDisplay";
import { GuideManager, type GuideParts } from "./GuideManager";
import { GuideMask } from "./GuideMask";
import { GuideReport } from "./GuideReport";
import { GuideUpload } from "./GuideUpload";

/** Building in which the guide about automatic production takes place. */
const AUTO_PRODUCT_BUILDING = EnumBuild.eLianDanShi;
/** Time until the open windows close after the level's last task, in seconds. */
const RESULT_VISIBLE_S = 1.5;

/** Runs the guides (tutorials) of this game. Reacts to game events, and prepares windows and the town. */
export class GameGuideManager extends GuideManager {
	/** Upgrade whose guides start after the skill window has closed. Null if there is none. */
	private mCoveredUpgrade: [buildingId: number, level: number] | null = null;

	OnInit(): void {
		BFW.UIMgr.RegisterAfterOpenWindowEvent(this.OnOpenWindowEvent, this);
		BFW.UIMgr.RegisterAfterCloseWindowEvent(this.OnCloseWindowEvent, this);
		BFW.EventMgr.On(EnumGlobalEvent.eCheckGuideId, this.OnCheckGuideIdHandler, this);
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.OnPlayerUpgradeEvent, this);
		BFW.EventMgr.On(EnumGlobalEvent.eBuildingUpgrade, this.OnBuildingUpgradeEvent, this);
		BFW.EventMgr.On(EnumGlobalEvent.eCurLevelTaskAllDone, this.OnFinishAllCurLevelTask, this);
		BFW.EventMgr.On(EnumGlobalEvent.eStartNoviceTask, this.OnStartNoticeTask, this);
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateStoreInfo, this.OnStoreChangeEvent, this);
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateCargo, this.orderMissingBatch, this);
	}

	OnDispose(): void {
		BFW.UIMgr.UnregisterAfterOpenWindowEvent(this.OnOpenWindowEvent, this);
		BFW.UIMgr.UnregisterAfterCloseWindowEvent(this.OnCloseWindowEvent, this);
		BFW.EventMgr.OffTarget(this);
	}

	/**
	 * Loads the player's guide progress. Skips all guides for a player who owns the tavern but has never started a guide.
	 */
	override SyncNetGuideData(
		mainGuideId: number,
		doneMainGuides: readonly number[],
		doneSteps: readonly number[],
	): void {
		const isExperienced = mainGuideId === 0 && NetData.StorageData.build.builds[EnumBuild.eJiuGuan]?.unlocks;
		const all = TMainGuide.rows().map(({ main_id }) => main_id);
		super.SyncNetGuideData(mainGuideId, isExperienced ? all : doneMainGuides, doneSteps);
	}

	// ---- guide steps that the game starts

	/**
	 * Starts the next step of a running level guide. This step points at an unclaimed reward or at the upgrade to the
	 * next level.
	 */
	CheckUpgradeGuide(): void {
		const { GuideSwitch } = this;
		if (!GuideSwitch.NeedCheckUpgradeGuide) return;

		const tasks = Get(M_LevelTask).GetTaskInfo() ?? [];
		if (tasks.length === 0) return;

		const unclaimed = tasks.findIndex(({ isComplete, isGet }) => isComplete && !isGet);
		startStep(unclaimed < 0 ? GuideSwitch.GetUpgradeGuideId() : GuideSwitch.GetUpgradeMissionRewardGuideId(unclaimed));
	}

	/** Returns whether the guide about automatic production is running in this building. */
	IsCheckAutoProduct(buildingId: number): boolean {
		return this.GetAutoProductGuideId(buildingId) >= 0;
	}

	CheckAutoProductGuide(buildingId: number): void {
		const stepId = this.GetAutoProductGuideId(buildingId);
		if (stepId >= 0) startStep(stepId);
	}

	/**
	 * Returns the id of the next step of the guide about automatic production, or -1 if this guide is not running in the
	 * building.
	 */
	GetAutoProductGuideId(buildingId: number): number {
		if (!this.isAutoProductIn(buildingId)) return -1;

		const isCargoSet = Get(M_BuildStore).FindCargoInAppointPosition(buildingId, 0, 0);
		return this.GuideSwitch.GetAutoProductSubGuideId(isFirstSkillActive(), isCargoSet);
	}

	/**
	 * Continues the guide about automatic production while the building's skill window is open. Does nothing if this
	 * guide is not running in the building.
	 */
	CheckUpgradeBuildSkillGuide(buildingId: number): void {
		if (this.isAutoProductIn(buildingId))
			startStep(this.GuideSwitch.GetUpgradeBuildLevelSubGuideId(isFirstSkillActive()));
	}

	/** Starts the guide about notices. At present, this guide is turned off in the table. */
	CheckShowNoticeGuide(): void {
		emitEach(EnumGlobalEvent.eCheckGuideId, EnumGuide_TriggerGuideId.eShowNoticeMsg);
	}

	/** Starts the guide about finished chest tasks, if this guide can start now. */
	CheckFinishChestTask(): void {
		emitEach(EnumGlobalEvent.eCheckGuideId, EnumGuide_TriggerGuideId.eFinishChestTask);
	}

	// ---- hooks of the guide manager

	protected override CreateParts(): GuideParts {
		return {
			mDisplay: new GuideDisplay(this),
			mUpload: new GuideUpload(),
			mReport: new GuideReport(),
			mMask: new GuideMask(),
		};
	}

	override StartGuide(guideId: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eStartGuide, guideId);
		this.OnStoreChangeEvent(); // The player may already have done what the step asks for.
	}

	override FinishGuide(guideId: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eFinishGuide, guideId);
	}

	/** Prepares the windows and the town for a guide (if `isMain` is true) or for a guide step. */
	override async HandlerGameSpecial(isMain: boolean, guideId: number): Promise<void> {
		if (!isMain) {
			this.ShowPlaceOfStep(guideId);
			this.orderMissingBatch();
			return;
		}
		const retained = TMainGuide.getConfig(guideId)?.retain_window ?? [];
		if (this.GuideSwitch.NeedCheckUpgradeGuide && CommonHelper.HasOpenWindow(retained)) await this.showResult();
		this.CloseOtherWindow(retained);
	}

	/**
	 * Blocks touches and waits a moment, so that the player can see the result of the level's last task before the
	 * windows close.
	 */
	private showResult(): Promise<void> {
		this.ShowGuideMask(this.CurSubGuideId);
		return engine.waits.wait(RESULT_VISIBLE_S);
	}

	override OpenWindow(key: string, param: string): Promise<void> {
		return CommonHelper.OpenWindow(key, param);
	}

	override GetTriggerConditionInput(): GameTriggerConditionInput {
		return new GameTriggerConditionInput();
	}

	override GetShowConditionInput(): GameShowConditionInput {
		return new GameShowConditionInput();
	}

	/**
	 * Closes the windows that cover the town, except the `retained` windows. Closes nothing if `retained` is empty or
	 * contains "all".
	 */
	CloseOtherWindow(retained: readonly string[]): void {
		if (retained.length > 0 && !retained.includes("all")) CommonHelper.CloseAllWindow(retained);
	}

	/**
	 * Closes the windows that cover the town, and scrolls the town to the step's place. Does nothing if the step has no
	 * place.
	 */
	ShowPlaceOfStep(stepId: number): void {
		this.JumpToMapPos(TSubGuide.getConfig(stepId)?.map_pos ?? []);
	}

	JumpToMapPos(place: readonly number[]): void {
		if (place.length > 0) CommonHelper.OpenOnlyGameCity(Math.trunc(place[0]), Math.trunc(place[1]));
	}

	// ---- game events

	private OnOpenWindowEvent(key: string): void {
		this.HandleGuide(GuideDefine.SYS_TRIGGER_CONDITION_OPING_WINDOW, key);
	}

	private OnCloseWindowEvent(key: string): void {
		this.HandleGuide(GuideDefine.SYS_TRIGGER_CONDITION_CLOSE_WINDOW, key);
		if (key === EnumWindowType.eStoreSkill && this.mCoveredUpgrade)
			this.OnBuildingUpgradeEvent(...this.mCoveredUpgrade);
	}

	private OnCheckGuideIdHandler(guideId: number): void {
		this.HandleGuide(GuideDefine.SYS_TRIGGER_CONDITION_EVENT, guideId);
	}

	private OnPlayerUpgradeEvent(level: number): void {
		this.HandleGuide(GuideDefine.GAME_TRIGGER_CONDITION_PLAYER_LEVEL, level);
	}

	/** Starts the guides for a building's new level. If the skill window is open, waits until it has closed. */
	private OnBuildingUpgradeEvent(buildingId: number, level: number): void {
		const isCovered = BFW.UIMgr.IsOpening(EnumWindowType.eStoreSkill);
		this.mCoveredUpgrade = isCovered ? [buildingId, level] : null;
		if (!isCovered) this.HandleGuide(GuideDefine.GAME_TRIGGER_CONDITION_BUILDING_UPGRADE, buildingId, level);
	}

	private OnFinishAllCurLevelTask(level: number): void {
		this.HandleGuide(GuideDefine.GAME_TRIGGER_CONDITION_FINISH_ALL_LEVEL_TASK, level);
	}

	private OnStartNoticeTask(taskId: number | null): void {
		this.HandleGuide(GuideDefine.GAME_TRIGGER_CONDITION_START_NOTICE_TASK, taskId);
	}

	/** Ends the step "turn on automatic production" if this is already done or not possible in the store. */
	private OnStoreChangeEvent(): void {
		const { CurSubGuideId: stepId } = this;
		const building = buildingOfStep(stepId);
		if (building === null) return;

		const stores = Get(M_BuildStore);
		if (stores.GetStore(building).autoCount > 0 || !stores.CanSetAuto(building)) this.TriggerSubGuide(stepId);
	}

	/**
	 * During a step about automatic production, orders a batch if the first cargo slot is empty, because the step points
	 * at this batch.
	 */
	private orderMissingBatch(): void {
		const building = buildingOfStep(this.CurSubGuideId);
		if (building === null) return;

		const stores = Get(M_BuildStore);
		if (!stores.FindCargoInAppointPosition(building, 0, 0)) stores.AddCargo(building, 0, false);
	}

	private isAutoProductIn(buildingId: number): boolean {
		return buildingId === AUTO_PRODUCT_BUILDING && this.GuideSwitch.NeedCheckAutoProductGuide;
	}
}

/** Returns the building in which this step asks for automatic production. Returns null for other steps. */
function buildingOfStep(stepId: number): EnumBuild | null {
	if (stepId === EnumGuide_TriggerGuideId.eAutoInTavern) return EnumBuild.eJiuGuan;
	return stepId === EnumGuide_TriggerGuideId.eItemOpt ? AUTO_PRODUCT_BUILDING : null;
}

function isFirstSkillActive(): boolean {
	return Get(M_BuildSkill).GetSkillIsActive(AUTO_PRODUCT_BUILDING, 0);
}

/** Starts a guide step immediately, if the guide is waiting for that step. */
function startStep(stepId: number): void {
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eCheckGuideId, stepId);
}
