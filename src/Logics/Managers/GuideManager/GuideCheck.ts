import { TMainGuide, type TMainGuideRow, TSubGuide, type TSubGuideRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import {
	GuideShowConditionGroup,
	type GuideShowConditionInput,
	GuideTriggerConditionGroup,
	type GuideTriggerConditionInput,
} from "./GuideConditionSet";
import { TransformToMainGuideId } from "./GuideDefine";

/** Guide or guide step that waits until its conditions are true. */
interface GuideConditionEntry {
	guideId: number;
	triggerConditionGroup: GuideTriggerConditionGroup;
	showConditionGroup: GuideShowConditionGroup;
}

/** Methods of the guide manager that `GuideCheck` uses. */
interface InputMaker {
	GetTriggerConditionInput(): GuideTriggerConditionInput;
	GetShowConditionInput(): GuideShowConditionInput;
}

/** Stores which guides and guide steps are waiting, and chooses the next step. */
export class GuideCheck {
	private readonly mWaitingMainGuideConditionMapDic = new Map<number, GuideConditionEntry>();
	private readonly mWaitingSubGuideTriggerConditionMapList: GuideConditionEntry[] = [];
	/** Guides and steps to skip: the `launch_skip_guide_ids` of the last step that was done before the game started. */
	private mSkipSubGuideIdSet: ReadonlySet<number> = new Set();

	constructor(
		private readonly mManager: InputMaker,
		mainGuideId: number,
		doneMainGuides: readonly number[],
		doneSteps: readonly number[],
	) {
		this.AddInitWaitingMainGuide(mainGuideId, doneMainGuides);
		this.AddInitWaitingSubGuide(mainGuideId, doneSteps);
	}

	get HasWaitingCheckSubGuide(): boolean {
		return this.mWaitingSubGuideTriggerConditionMapList.length > 0;
	}

	/**
	 * Returns the id of the step that this event starts, or 0. If `isHanging` is true, another guide can replace the
	 * running guide.
	 */
	Check(kind: string, first: unknown, second?: unknown, isHanging = false): number {
		if (!this.HasWaitingCheckSubGuide) this.CheckMainGuide(kind, first, second);
		const own = this.CheckSubGuide(kind, first, second);
		const stepId = own === 0 && isHanging ? this.checkOtherGuides(kind, first, second) : own;
		if (stepId === 0) return 0;

		this.CleanWaitingCheckSubGuide();
		this.AddNextWaitingCheckSubGuide(stepId);
		this.RemoveWaitingCheckMainGuideBySubGuideId(stepId);
		return stepId;
	}

	private checkOtherGuides(kind: string, first: unknown, second: unknown): number {
		const waiting = this.mWaitingSubGuideTriggerConditionMapList;
		const own = waiting.splice(0);
		this.CheckMainGuide(kind, first, second);
		const stepId = this.CheckSubGuide(kind, first, second);
		if (stepId === 0) waiting.splice(0, waiting.length, ...own);
		return stepId;
	}

	// ---- guides

	/** Fills the list of waiting guides with all guides that have never started. */
	AddInitWaitingMainGuide(mainGuideId: number, doneMainGuides: readonly number[]): void {
		for (const row of TMainGuide.rows()) {
			if (row.main_id !== mainGuideId && !doneMainGuides.includes(row.main_id)) this.AddWaitingCheckMainGuide(row);
		}
	}

	AddWaitingCheckMainGuide(row: TMainGuideRow | undefined): void {
		if (row) this.mWaitingMainGuideConditionMapDic.set(row.main_id, this.newEntry(row.main_id, row, false));
		else engine.platform.console.error("添加待检测的主引导的参数为null");
	}

	/** Finds the guides that this event can start. Adds the first step of each guide to the waiting steps. */
	CheckMainGuide(kind: string, first: unknown, second?: unknown): void {
		for (const entry of this.mWaitingMainGuideConditionMapDic.values()) {
			if (areConditionsMet(entry, kind, first, second)) this.AddFirstWaitingCheckSubGuide(entry.guideId);
		}
	}

	RemoveWaitingCheckMainGuide(mainGuideId: number): void {
		this.mWaitingMainGuideConditionMapDic.delete(mainGuideId);
	}

	RemoveWaitingCheckMainGuideBySubGuideId(stepId: number): void {
		this.RemoveWaitingCheckMainGuide(TransformToMainGuideId(stepId));
	}

	// ---- steps

	/** Adds the steps with which an interrupted guide continues after a restart. */
	AddInitWaitingSubGuide(mainGuideId: number, doneSteps: readonly number[]): void {
		if (mainGuideId === 0) return;
		if (!TMainGuide.getConfig(mainGuideId)) {
			engine.platform.console.error(`不存在主引导<${mainGuideId}>，不继续引导`);
			return;
		}
		const last = doneSteps.at(-1);
		if (last === undefined || TransformToMainGuideId(last) !== mainGuideId) {
			this.mSkipSubGuideIdSet = new Set(TSubGuide.getConfig(last ?? 0)?.launch_skip_guide_ids);
			this.AddFirstWaitingCheckSubGuide(mainGuideId);
			return;
		}
		const row = TSubGuide.getConfig(last);
		if (!row) {
			engine.platform.console.error(`不存在子引导<${last}>，不继续引导`);
			return;
		}
		this.mSkipSubGuideIdSet = new Set(row.launch_skip_guide_ids);
		const back = row.launch_backtrack_guide_id;
		if (back === mainGuideId) this.AddFirstWaitingCheckSubGuide(mainGuideId);
		else if (back === 0 || doneSteps.includes(back)) this.AddNextWaitingCheckSubGuide(back || last);
		else {
			engine.platform.console.error(
				`子引导<${last}>回退到子引导<${back}>，但子引导<${back}>还未被记录过，所以不进行回退`,
			);
			this.AddNextWaitingCheckSubGuide(last);
		}
	}

	AddWaitingCheckSubGuide(row: TSubGuideRow | undefined): void {
		if (row) this.mWaitingSubGuideTriggerConditionMapList.push(this.newEntry(row.sub_id, row, true));
		else engine.platform.console.error("添加待检测的子引导的参数为null");
	}

	CheckSubGuide(kind: string, first: unknown, second?: unknown): number {
		const waiting = this.mWaitingSubGuideTriggerConditionMapList;
		return waiting.find((entry) => areConditionsMet(entry, kind, first, second))?.guideId ?? 0;
	}

	CleanWaitingCheckSubGuide(): void {
		this.mWaitingSubGuideTriggerConditionMapList.length = 0;
	}

	AddFirstWaitingCheckSubGuide(mainGuideId: number): void {
		this.addFirstOf(mainGuideId, stepsAfter(mainGuideId));
	}

	/**
	 * Adds the steps from `next_sub_guide_ids` to the waiting steps. If there are no such steps, adds the next step of
	 * the guide.
	 */
	AddNextWaitingCheckSubGuide(stepId: number): void {
		const later = stepsAfter(stepId);
		const branches = TSubGuide.getConfig(stepId)?.next_sub_guide_ids.filter((id) => id > stepId) ?? [];
		if (branches.length === 0) {
			this.addFirstOf(TransformToMainGuideId(stepId), later);
			return;
		}
		for (const row of later) {
			if (branches.includes(row.sub_id)) this.AddWaitingCheckSubGuide(row);
		}
	}

	private addFirstOf(mainGuideId: number, rows: readonly TSubGuideRow[]): void {
		const skipped = this.mSkipSubGuideIdSet;
		const first = skipped.has(mainGuideId) ? undefined : rows.find(({ sub_id }) => !skipped.has(sub_id));
		if (first) this.AddWaitingCheckSubGuide(first);
	}

	private newEntry(
		guideId: number,
		texts: { trigger_condition: string; show_condition: string },
		startsWithoutTrigger: boolean,
	): GuideConditionEntry {
		const triggerConditionGroup = new GuideTriggerConditionGroup(
			guideId,
			texts.trigger_condition,
			startsWithoutTrigger,
		);
		triggerConditionGroup.SetInput(this.mManager.GetTriggerConditionInput());
		const showConditionGroup = new GuideShowConditionGroup(guideId, texts.show_condition, true);
		showConditionGroup.SetInput(this.mManager.GetShowConditionInput());
		return { guideId, triggerConditionGroup, showConditionGroup };
	}
}

function areConditionsMet(entry: GuideConditionEntry, kind: string, first: unknown, second: unknown): boolean {
	return entry.triggerConditionGroup.Check(kind, first, second) && entry.showConditionGroup.Check();
}

/**
 * Returns the steps that come after the step `guideId` in the same guide. If `guideId` is the id of a guide, returns
 * all steps of this guide.
 */
function stepsAfter(guideId: number): TSubGuideRow[] {
	const mainGuideId = TransformToMainGuideId(guideId);
	return TSubGuide.Select(({ sub_id }) => sub_id > guideId && TransformToMainGuideId(sub_id) === mainGuideId);
}
