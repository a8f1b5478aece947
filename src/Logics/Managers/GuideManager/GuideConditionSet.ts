import { engine } from "@/Engine/Running";
import { GuideConditionGroup, type GuideInput } from "./GuideConditionGroup";

/** Makes of an event what trigger conditions are tested on; undefined for a kind that it doesn't know. */
export interface GuideTriggerConditionInput {
	FixedInputObj(kind: string, first: unknown, second?: unknown): GuideInput | undefined;
}

/** Finds in the game what show conditions are tested on; the group says which window, guide or building is meant. */
export interface GuideShowConditionInput {
	FixedInputObj(kind: string, group: GuideConditionGroup): GuideInput | undefined;
}

/** The conditions of a guide or a step as the tables write them: "1:==|default|WinHud||103:>=|default|1". */
abstract class GuideConditionSet<Input> {
	private readonly mConditionGroupDic = new Map<string, GuideConditionGroup>();
	protected mInput: Input | null = null;

	constructor(
		private readonly mGuideId: number,
		text: string,
		/** The answer when there is no condition. */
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

	/** Whether every kind holds on its input. */
	CheckAllTrue(inputs: ReadonlyMap<string, GuideInput | undefined>): boolean {
		if (this.IsNullCondition) return this.mIsNullConditionReturnTrue;

		const kinds = this.ConditionTypeList.sort((a, b) => Number(a) - Number(b));
		return kinds.every((kind) => this.mConditionGroupDic.get(kind)?.Check(inputs.get(kind)));
	}

	/** Whether one of the inputs' kinds holds. */
	CheckOneTrue(inputs: ReadonlyMap<string, GuideInput | undefined>): boolean {
		if (this.IsNullCondition) return this.mIsNullConditionReturnTrue;

		return [...inputs].some(([kind, input]) => this.mConditionGroupDic.get(kind)?.Check(input) ?? false);
	}
}

/** Whether an event is what a guide waits for. One of its kinds is enough. */
export class GuideTriggerConditionGroup extends GuideConditionSet<GuideTriggerConditionInput> {
	Check(kind: string, first: unknown, second?: unknown): boolean {
		if (this.mInput) return this.CheckOneTrue(new Map([[kind, this.mInput.FixedInputObj(kind, first, second)]]));

		engine.platform.console.error("没有设置引导触发的输入");
		return false;
	}
}

/** Whether things stand so that a guide can be shown. Every kind must hold. */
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
