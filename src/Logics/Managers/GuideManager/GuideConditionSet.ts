import { engine } from "@/Engine/Running";
import { GuideConditionGroup, type GuideInput } from "./GuideConditionGroup";

/**
 * Converts an event into the values that the trigger conditions check. `FixedInputObj` returns undefined for an unknown
 * kind of event.
 */
export interface GuideTriggerConditionInput {
	FixedInputObj(kind: string, first: unknown, second?: unknown): GuideInput | undefined;
}

/** Reads the game state for the show conditions. */
export interface GuideShowConditionInput {
	FixedInputObj(kind: string, group: GuideConditionGroup): GuideInput | undefined;
}

/**
 * Conditions of a guide or a guide step. The text "1:==|default|WinHud||103:>=|default|1" contains conditions of the
 * kinds 1 and 103.
 */
abstract class GuideConditionSet<Input> {
	private readonly mConditionGroupDic = new Map<string, GuideConditionGroup>();
	protected mInput: Input | null = null;

	constructor(
		private readonly mGuideId: number,
		text: string,
		/** Result of the checks if there are no conditions. */
		private readonly mIsNullConditionReturnTrue: boolean,
	) {
		this.FillConditionGroupDic(text);
	}

	get GuideId(): number {
		return this.mGuideId;
	}

	get ConditionTypeList(): string[] {
		return [...this.mConditionGroupDic.keys()];
	}

	get ConditionGroupDic(): ReadonlyMap<string, GuideConditionGroup> {
		return this.mConditionGroupDic;
	}

	get Input(): Input | null {
		return this.mInput;
	}

	get IsNullCondition(): boolean {
		return this.mConditionGroupDic.size === 0;
	}

	SetInput(input: Input): void {
		this.mInput = input;
	}

	FillConditionGroupDic(text: string): void {
		if (!text) return;

		for (const part of text.split("||")) {
			const [kind, body, ...rest] = part.split(":");
			if (body === undefined || rest.length > 0) engine.platform.console.error(`${this.mGuideId}的条件不完善`);
			else this.AddConditionGroup(kind, body);
		}
	}

	AddConditionGroup(kind: string, text: string): void {
		if (this.mConditionGroupDic.has(kind)) {
			engine.platform.console.error(`${this.mGuideId}的条件类型${kind}出现重复，会被进行覆盖`);
		}
		this.mConditionGroupDic.set(kind, new GuideConditionGroup(this.mGuideId, kind, text));
	}

	/** Returns whether the conditions of all kinds are true. */
	CheckAllTrue(inputs: ReadonlyMap<string, GuideInput | undefined>): boolean {
		if (this.IsNullCondition) return this.mIsNullConditionReturnTrue;

		const kinds = this.ConditionTypeList.sort((a, b) => Number(a) - Number(b));
		return kinds.every((kind) => this.mConditionGroupDic.get(kind)?.Check(inputs.get(kind)));
	}

	/** Returns whether the conditions of at least one kind in `inputs` are true. */
	CheckOneTrue(inputs: ReadonlyMap<string, GuideInput | undefined>): boolean {
		if (this.IsNullCondition) return this.mIsNullConditionReturnTrue;

		return [...inputs].some(([kind, input]) => this.mConditionGroupDic.get(kind)?.Check(input) ?? false);
	}
}

/** Checks whether an event can start a guide or a guide step. */
export class GuideTriggerConditionGroup extends GuideConditionSet<GuideTriggerConditionInput> {
	Check(kind: string, first: unknown, second?: unknown): boolean {
		if (this.mInput) return this.CheckOneTrue(new Map([[kind, this.mInput.FixedInputObj(kind, first, second)]]));

		engine.platform.console.error("没有设置引导触发的输入");
		return false;
	}
}

/** Checks whether the current state of the game allows a guide or a guide step. */
export class GuideShowConditionGroup extends GuideConditionSet<GuideShowConditionInput> {
	Check(): boolean {
		const input = this.mInput;
		if (!input) {
			engine.platform.console.error("没有设置引导显示的输入");
			return false;
		}
		const groups = [...this.ConditionGroupDic];
		return this.CheckAllTrue(new Map(groups.map(([kind, group]) => [kind, input.FixedInputObj(kind, group)])));
	}
}
