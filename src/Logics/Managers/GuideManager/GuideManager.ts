import { engine } from "@/Engine/Running";
import { GuideCheck } from "./GuideCheck";
import type { GuideShowConditionInput, GuideTriggerConditionInput } from "./GuideConditionSet";
import { SYS_TRIGGER_CONDITION_GUIDE_FINISH, TransformToMainGuideId } from "./GuideDefine";
import { GuideJumpTo } from "./GuideJumpTo";
import { GuideSwitch } from "./GuideSwitch";

/** The next step may need a window that doesn't open. After so many seconds the player can look for it himself. */
const PATIENCE = 6;

/** What shows, records and reports steps. The game makes them, since they know its other managers. */
export interface GuideParts {
	mDisplay: { Show(stepId: number): Promise<void>; Hide(): Promise<void> };
	mUpload: { UploadMainGuide(mainGuideId: number): void; UploadSubGuide(stepId: number): void };
	mReport: { ReportSubGuide(mainGuideId: number, stepId: number): void };
	/** Keeps all touches from the game while a step is being prepared. */
	mMask: { ShowGuideMask(stepId?: number): void; HideGuideMask(): void };
}

/**
 * The course of the guides: each has steps, and one step at a time is shown. Events of the game begin them, the player ends
 * them. While a step is shown nothing else begins, and an event that comes then is forgotten.
 */
export abstract class GuideManager {
	private mIsOpenGuide = false;
	private mCurRunningMainGuideId = 0;
	private mCurRunningSubGuideId = 0;
	/** Guides that have started. */
	private mCurRecordMainGuideIdList: number[] = [];
	/** Steps that are done; of the guides that are over only since the start of the run. */
	private mCurRecordSubGuideIdList: number[] = [];
	/** None while the guide is off. */
	private mCheck: GuideCheck | null = null;
	private mParts: GuideParts | null = null;
	private mJumpTo: GuideJumpTo | null = null;
	private mSwitch: GuideSwitch | null = null;
	/** The player had left it in the middle. */
	private mIsResumed = false;
	/** How often no next step was there at once. */
	private mWaits = 0;
	/** The next step hasn't come. */
	private mIsHanging = false;

	get IsOpenGuide(): boolean {
		return this.mIsOpenGuide;
	}

	set IsOpenGuide(value: boolean) {
		this.mIsOpenGuide = value;
	}

	/** 0: none. */
	get CurMainGuideId(): number {
		return this.mCurRunningMainGuideId;
	}

	set CurMainGuideId(value: number) {
		this.mCurRunningMainGuideId = value;
	}

	/** The step that is shown; 0: none. */
	get CurSubGuideId(): number {
		return this.mCurRunningSubGuideId;
	}

	set CurSubGuideId(value: number) {
		this.mCurRunningSubGuideId = value;
	}

	get IsMainGuiding(): boolean {
		return this.CurMainGuideId > 0;
	}

	get IsSubGuiding(): boolean {
		return this.CurSubGuideId > 0;
	}

	get GuideSwitch(): GuideSwitch {
		this.mSwitch ??= new GuideSwitch(this);
		return this.mSwitch;
	}

	// ---- the start of the game

	/** Takes up what the player has done so far. */
	SyncNetGuideData(mainGuideId: number, doneMainGuides: readonly number[], doneSteps: readonly number[]): void {
		if (!this.IsOpenGuide) return;

		this.mCurRecordMainGuideIdList = [...doneMainGuides];
		this.mCurRecordSubGuideIdList = [...doneSteps];
		this.mCheck = new GuideCheck(this, mainGuideId, doneMainGuides, doneSteps);
		this.mJumpTo = new GuideJumpTo(this);
		this.mParts = this.CreateParts();
		this.mIsResumed = this.mCheck.HasWaitingCheckSubGuide;
		this.CurMainGuideId = this.mIsResumed ? mainGuideId : 0;
	}

	/** Opens the windows in which a guide goes on that the player had left; false: there is none. */
	async LaunchGuide(): Promise<boolean> {
		if (!this.mIsResumed) return false;

		const last = this.mCurRecordSubGuideIdList.at(-1) ?? 0;
		const isOwn = TransformToMainGuideId(last) === this.CurMainGuideId;
		await this.mJumpTo?.JumpTo(isOwn ? last : this.CurMainGuideId);
		return true;
	}

	// ---- steps begin and end

	/** Something has happened. True: a step is shown now. */
	async HandleGuide(kind: string, first: unknown, second?: unknown): Promise<boolean> {
		if (!this.mCheck || this.IsSubGuiding) return false;

		const stepId = this.CheckGuide(kind, first, second);
		if (stepId === 0) return false;

		// From here on further events are forgotten.
		this.CurSubGuideId = stepId;
		this.mIsHanging = false;
		const mainGuideId = TransformToMainGuideId(stepId);
		if (mainGuideId !== this.CurMainGuideId) {
			this.CurMainGuideId = mainGuideId;
			this.StartGuide(mainGuideId);
			this.UploadMainGuide(mainGuideId);
			await this.HandlerGameSpecial(true, mainGuideId);
		}
		this.ShowGuideMask(stepId);
		await this.HandlerGameSpecial(false, stepId);
		await this.ShowGuide(stepId);
		this.HideGuideMask();
		this.StartGuide(this.CurSubGuideId); // a step that shows nothing is over by now
		return true;
	}

	/** The player has done what the step asks for. */
	async TriggerCurSubGuide(): Promise<void> {
		if (!this.mCheck || !this.IsSubGuiding) return;

		const { CurMainGuideId: mainGuideId, CurSubGuideId: stepId } = this;
		const isLast = !this.mCheck.HasWaitingCheckSubGuide;
		this.CurSubGuideId = 0;
		this.ShowGuideMask();
		this.ReportSubGuide(mainGuideId, stepId);
		this.UploadSubGuide(stepId);
		await this.HideGuide(stepId);
		this.FinishGuide(stepId);
		if (!isLast) {
			if (!(await this.CheckFinishGuide(stepId))) this.letGoLater();
			return;
		}
		if (this.CurMainGuideId === mainGuideId) this.CurMainGuideId = 0; // another may have begun meanwhile
		this.mCurRecordSubGuideIdList = [];
		this.FinishGuide(mainGuideId);
		if (!(await this.CheckFinishGuide(mainGuideId)) && !this.IsMainGuiding) this.HideGuideMask();
	}

	/** Ends this step, if it is the one that is shown. */
	async TriggerSubGuide(stepId: number): Promise<void> {
		if (this.mCheck && stepId === this.CurSubGuideId) await this.TriggerCurSubGuide();
	}

	/** A guide counts from its start on. */
	IsFinishGuideId(guideId: number): boolean {
		return this.mCurRecordSubGuideIdList.includes(guideId) || this.mCurRecordMainGuideIdList.includes(guideId);
	}

	CheckGuide(kind: string, first: unknown, second?: unknown): number {
		return this.mCheck?.Check(kind, first, second, this.mIsHanging) ?? 0;
	}

	CheckFinishGuide(guideId: number): Promise<boolean> {
		return this.HandleGuide(SYS_TRIGGER_CONDITION_GUIDE_FINISH, guideId);
	}

	async ShowGuide(stepId: number): Promise<void> {
		engine.platform.console.log(`显示指引:<${stepId}>`);
		await this.mParts?.mDisplay.Show(stepId);
	}

	async HideGuide(stepId: number): Promise<void> {
		engine.platform.console.log(`触发指引:<${stepId}>`);
		await this.mParts?.mDisplay.Hide();
	}

	ShowGuideMask(stepId = 0): void {
		this.mParts?.mMask.ShowGuideMask(stepId);
	}

	HideGuideMask(): void {
		this.mParts?.mMask.HideGuideMask();
	}

	// ---- what is kept and told, once for each guide and step

	UploadMainGuide(mainGuideId: number): void {
		if (this.mCurRecordMainGuideIdList.includes(mainGuideId)) return;

		this.mCurRecordMainGuideIdList.push(mainGuideId);
		this.mParts?.mUpload.UploadMainGuide(mainGuideId);
	}

	UploadSubGuide(stepId: number): void {
		if (this.mCurRecordSubGuideIdList.includes(stepId)) return;

		this.mCurRecordSubGuideIdList.push(stepId);
		this.mParts?.mUpload.UploadSubGuide(stepId);
	}

	/** Before the step is recorded. */
	ReportSubGuide(mainGuideId: number, stepId: number): void {
		if (!this.mCurRecordSubGuideIdList.includes(stepId)) this.mParts?.mReport.ReportSubGuide(mainGuideId, stepId);
	}

	/** Unless a step begins meanwhile. */
	private async letGoLater(): Promise<void> {
		const wait = ++this.mWaits;
		await engine.waits.wait(PATIENCE);
		if (wait !== this.mWaits || this.IsSubGuiding) return;

		this.mIsHanging = true;
		this.HideGuideMask();
	}

	// ---- what the game adds

	protected abstract CreateParts(): GuideParts;

	/** A guide or a step has begun. */
	StartGuide(_guideId: number): void {}

	FinishGuide(_guideId: number): void {}

	/** The game prepares itself for a guide or a step. */
	async HandlerGameSpecial(_isMain: boolean, _guideId: number): Promise<void> {}

	async OpenScene(_scene: number): Promise<void> {}

	async OpenWindow(_key: string, _param: string): Promise<void> {}

	abstract GetTriggerConditionInput(): GuideTriggerConditionInput;

	abstract GetShowConditionInput(): GuideShowConditionInput;
}
