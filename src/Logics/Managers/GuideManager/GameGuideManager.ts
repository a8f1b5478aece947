import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumWindowType, TMainGuide, TSubGuide } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { M_BuildSkill } from "@/Logics/MVCS/Model/M_BuildSkill";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { NetData } from "../NetManager/NetData";
import { GameShowConditionInput } from "./GameShowConditionInput";
import { GameTriggerConditionInput } from "./GameTriggerConditionInput";
import * as GuideDefine from "./GuideDefine";
import { GuideDisplay } from "./GuideDisplay";
import { GuideManager, type GuideParts } from "./GuideManager";
import { GuideMask } from "./GuideMask";
import { GuideReport } from "./GuideReport";
import { GuideUpload } from "./GuideUpload";

/** Here the player learns to let a building produce by itself. */
const AUTO_PRODUCT_BUILDING = EnumBuild.eLianDanShi;
/** Seconds in which one sees what a purchase has brought. */
const LOOK = 1.5;

/** Leads new players through the game: its events begin the guides, and it prepares the screen for them. */
export class GameGuideManager extends GuideManager {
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
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateCargo, this.provideBatch, this);
	}

	OnDispose(): void {
		BFW.UIMgr.UnregisterAfterOpenWindowEvent(this.OnOpenWindowEvent, this);
		BFW.UIMgr.UnregisterAfterCloseWindowEvent(this.OnCloseWindowEvent, this);
		BFW.EventMgr.OffTarget(this);
	}

	/** Whoever has built up a town without the guide needs none. */
	override SyncNetGuideData(
		mainGuideId: number,
		doneMainGuides: readonly number[],
		doneSteps: readonly number[],
	): void {
		const isExperienced = mainGuideId === 0 && NetData.StorageData.build.builds[EnumBuild.eJiuGuan]?.unlocks;
		const all = TMainGuide.Select(() => true).map(({ main_id }) => main_id);
		super.SyncNetGuideData(mainGuideId, isExperienced ? all : doneMainGuides, doneSteps);
	}

	// ---- what the game calls at moments that the tables cannot name

	/** In the level window: points at the next task whose reward waits, or else at the next level. */
	CheckUpgradeGuide(): void {
		const { GuideSwitch } = this;
		if (!GuideSwitch.NeedCheckUpgradeGuide) return;

		const tasks = Get(M_LevelTask).GetTaskInfo() ?? [];
		if (tasks.length === 0) return;

		const waiting = tasks.findIndex(({ isComplete, isGet }) => isComplete && !isGet);
		raise(waiting < 0 ? GuideSwitch.GetUpgradeGuideId() : GuideSwitch.GetUpgradeMissionRewardGuideId(waiting));
	}

	/** Whether the lesson about automatic production goes on in this building. */
	IsCheckAutoProduct(buildingId: number): boolean {
		return this.GetAutoProductGuideId(buildingId) >= 0;
	}

	CheckAutoProductGuide(buildingId: number): void {
		const stepId = this.GetAutoProductGuideId(buildingId);
		if (stepId >= 0) raise(stepId);
	}

	/** Its next step; -1: it doesn't go on here. */
	GetAutoProductGuideId(buildingId: number): number {
		if (!this.isAutoProductIn(buildingId)) return -1;

		const isCargoSet = Get(M_BuildStore).FindCargoInAppointPosition(buildingId, 0, 0);
		return this.GuideSwitch.GetAutoProductSubGuideId(isFirstSkillActive(), isCargoSet);
	}

	/** The same, while the building's skills are shown. */
	CheckUpgradeBuildSkillGuide(buildingId: number): void {
		if (this.isAutoProductIn(buildingId)) raise(this.GuideSwitch.GetUpgradeBuildLevelSubGuideId(isFirstSkillActive()));
	}

	/** A new notice shows beside the HUD. */
	CheckShowNoticeGuide(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eCheckGuideId, GuideDefine.EnumGuide_TriggerGuideId.eShowNoticeMsg);
	}

	/** The chest task is done. */
	CheckFinishChestTask(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eCheckGuideId, GuideDefine.EnumGuide_TriggerGuideId.eFinishChestTask);
	}

	// ---- what the guides ask of the game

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
		this.OnStoreChangeEvent(); // it may have been done before
	}

	override FinishGuide(guideId: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eFinishGuide, guideId);
	}

	/** A guide closes the windows that are in its way, a step goes to its place in the town. */
	override async HandlerGameSpecial(isMain: boolean, guideId: number): Promise<void> {
		if (!isMain) {
			this.ShowPlaceOfStep(guideId);
			this.provideBatch();
			return;
		}
		const retained = TMainGuide.getConfig(guideId)?.retain_window ?? [];
		if (this.GuideSwitch.NeedCheckUpgradeGuide && CommonHelper.HasOpenWindow(retained)) await this.letLook();
		this.CloseOtherWindow(retained);
	}

	/** The level's last task has just been done in a window: the player sees what he has got there before it closes. */
	private letLook(): Promise<void> {
		this.ShowGuideMask(this.CurSubGuideId);
		return engine.waits.wait(LOOK);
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

	CloseOtherWindow(retained: readonly string[]): void {
		if (retained.length > 0 && !retained.includes("all")) CommonHelper.CloseAllWindow(retained);
	}

	/** Where in the town it speaks of. */
	ShowPlaceOfStep(stepId: number): void {
		this.JumpToMapPos(TSubGuide.getConfig(stepId)?.map_pos ?? []);
	}

	JumpToMapPos(place: readonly number[]): void {
		if (place.length > 0) CommonHelper.OpenOnlyGameCity(Math.trunc(place[0]), Math.trunc(place[1]));
	}

	// ---- what happens in the game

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

	/** What is new in the building can be shown when its skills no longer cover it. */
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

	/** Also ends the step when the building has no place that could order by itself. */
	private OnStoreChangeEvent(): void {
		const { CurSubGuideId: stepId } = this;
		const building = buildingOfStep(stepId);
		if (building === null) return;

		const stores = Get(M_BuildStore);
		if (stores.GetStore(building).autoCount > 0 || !stores.CanSetAuto(building)) this.TriggerSubGuide(stepId);
	}

	/** The lesson is about a batch: whoever takes his time, or throws it away, has the next one. */
	private provideBatch(): void {
		const building = buildingOfStep(this.CurSubGuideId);
		if (building === null) return;

		const stores = Get(M_BuildStore);
		if (!stores.FindCargoInAppointPosition(building, 0, 0)) stores.AddCargo(building, 0, false);
	}

	private isAutoProductIn(buildingId: number): boolean {
		return buildingId === AUTO_PRODUCT_BUILDING && this.GuideSwitch.NeedCheckAutoProductGuide;
	}
}

/** For the steps that last until one of the building's batches is ordered by itself. */
function buildingOfStep(stepId: number): EnumBuild | null {
	if (stepId === GuideDefine.EnumGuide_TriggerGuideId.eAutoInTavern) return EnumBuild.eJiuGuan;
	return stepId === GuideDefine.EnumGuide_TriggerGuideId.eItemOpt ? AUTO_PRODUCT_BUILDING : null;
}

function isFirstSkillActive(): boolean {
	return Get(M_BuildSkill).GetSkillIsActive(AUTO_PRODUCT_BUILDING, 0);
}

/** The step begins within the call, if the guide waits for it. */
function raise(stepId: number): void {
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eCheckGuideId, stepId);
}
