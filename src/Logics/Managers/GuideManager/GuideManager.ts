import { engine } from "@/Engine/Running";
import { GuideCheck } from "./GuideCheck";
import type { GuideShowConditionInput, GuideTriggerConditionInput } from "./GuideConditionSet";
import { SYS_TRIGGER_CONDITION_GUIDE_FINISH, TransformToMainGuideId } from "./GuideDefine";
import { GuideJumpTo } from "./GuideJumpTo";
import { GuideSwitch } from "./GuideSwitch";

/** Longest wait for the next step of a guide, in seconds. Afterwards, touches are no longer blocked. */
const STEP_TIMEOUT_S = 6;

/** Objects that show, save and report the guide steps. A subclass of `GuideManager` creates them. */
export interface GuideParts {
	mDisplay: { Show(stepId: number): Promise<void>; Hide(): Promise<void> };
	mUpload: { UploadMainGuide(mainGuideId: number): void; UploadSubGuide(stepId: number): void };
	mReport: { ReportSubGuide(mainGuideId: number, stepId: number): void };
	/** Blocks all touches, for example while a step is being prepared. */
	mMask: { ShowGuideMask(stepId?: number): void; HideGuideMask(): void };
}

/**
 * Runs the guides (tutorials), which consist of steps. Game events start the steps. Only one step is shown at a time.
 */
export abstract class GuideManager {
	private mIsOpenGuide = false;
	private mCurRunningMainGuideId = 0;
	private mCurRunningSubGuideId = 0;
	/** Ids of the guides that have started. */
	private mCurRecordMainGuideIdList: number[] = [];
	/** Ids of the finished steps. Emptied when a guide ends. */
	private mCurRecordSubGuideIdList: number[] = [];
	/** Null until the player's guide progress has been loaded. */
	private mCheck: GuideCheck | null = null;
	private mParts: GuideParts | null = null;
	private mJumpTo: GuideJumpTo | null = null;
	private mSwitch: GuideSwitch | null = null;
	/** True if this start of the game continues an interrupted guide. */
	private mIsResumed = false;
	/** Number of the latest call of `unblockAfterTimeout`. Earlier calls have no effect. */
	private mWaitNumber = 0;
	/** True if the next step of the running guide has not begun in time. */
	private mIsHanging = false;

	get IsOpenGuide(): boolean {
		return this.mIsOpenGuide;
	}

	set IsOpenGuide(value: boolean) {
		this.mIsOpenGuide = value;
	}

	/** Id of the running guide. 0 if no guide is running. */
	get CurMainGuideId(): number {
		return this.mCurRunningMainGuideId;
	}

	set CurMainGuideId(value: number) {
		this.mCurRunningMainGuideId = value;
	}

	/** Id of the step that is shown or being prepared. 0 if there is none. */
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

	// ---- start of the game

	/** Loads the player's guide progress. Does nothing while the guide is turned off. */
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

	/**
	 * Opens the windows in which an interrupted guide continues. If no guide was interrupted, starts the guide that follows
	 * the last guide. Returns false if there is no such guide.
	 */
	async LaunchGuide(): Promise<boolean> {
		// The game may have been closed between the end of a guide and the start of the following guide.
		if (!this.mIsResumed) return this.CheckFinishGuide(this.mCurRecordMainGuideIdList.at(-1) ?? 0);

		const last = this.mCurRecordSubGuideIdList.at(-1) ?? 0;
		const isOwn = TransformToMainGuideId(last) === this.CurMainGuideId;
		await this.mJumpTo?.JumpTo(isOwn ? last : this.CurMainGuideId);
		return true;
	}

	// ---- steps

	/** Starts the guide step that waits for this event. Returns whether a step has started. */
	async HandleGuide(kind: string, first: unknown, second?: unknown): Promise<boolean> {
		if (!this.mCheck || this.IsSubGuiding) return false;

		const stepId = this.CheckGuide(kind, first, second);
		if (stepId === 0) return false;

		// Must be set before the first `await`, so that further events are ignored.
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
		this.StartGuide(this.CurSubGuideId); // a step that shows nothing is already over, so `stepId` may be out of date
		return true;
	}

	/** Ends the current step. Then starts the next step if possible. */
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
			if (!(await this.CheckFinishGuide(stepId))) this.unblockAfterTimeout();
			return;
		}
		if (this.CurMainGuideId === mainGuideId) this.CurMainGuideId = 0; // another guide may have started in the meantime
		this.mCurRecordSubGuideIdList = [];
		this.FinishGuide(mainGuideId);
		if (!(await this.CheckFinishGuide(mainGuideId)) && !this.IsMainGuiding) this.HideGuideMask();
	}

	/** Ends a step. Does nothing if this step is not the current step. */
	async TriggerSubGuide(stepId: number): Promise<void> {
		if (this.mCheck && stepId === this.CurSubGuideId) await this.TriggerCurSubGuide();
	}

	/**
	 * Returns whether this guide has started, or whether this step is finished. Finished steps are forgotten when a guide
	 * ends.
	 */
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

	// ---- saving and reporting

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

	/** Reports a finished step once. Call this before `UploadSubGuide`, which marks the step as finished. */
	ReportSubGuide(mainGuideId: number, stepId: number): void {
		if (!this.mCurRecordSubGuideIdList.includes(stepId)) this.mParts?.mReport.ReportSubGuide(mainGuideId, stepId);
	}

	/** Lets the player use the game again if no step begins within `STEP_TIMEOUT_S` seconds. */
	private async unblockAfterTimeout(): Promise<void> {
		const wait = ++this.mWaitNumber;
		await engine.waits.wait(STEP_TIMEOUT_S);
		if (wait !== this.mWaitNumber || this.IsSubGuiding) return;

		this.mIsHanging = true;
		this.HideGuideMask();
	}

	// ---- hooks for the game

	protected abstract CreateParts(): GuideParts;

	/** Called when a guide or a step has begun. The id can be 0, because some steps end immediately. */
	StartGuide(_guideId: number): void {}

	FinishGuide(_guideId: number): void {}

	/** Prepares the game for a guide or a step. */
	async HandlerGameSpecial(_isMain: boolean, _guideId: number): Promise<void> {}

	async OpenScene(_scene: number): Promise<void> {}

	async OpenWindow(_key: string, _param: string): Promise<void> {}

	abstract GetTriggerConditionInput(): GuideTriggerConditionInput;

	abstract GetShowConditionInput(): GuideShowConditionInput;
}
