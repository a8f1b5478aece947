/*
 * Parses the condition text of one kind and checks the result against an input. The constructor
 * fills a map from key path to condition, and each check follows those paths through the input and
 * hands the value it finds to the condition. Problems are logged with the guide id and the kind
 * instead of being thrown.
 */
import { engine } from "@/Engine/Running";
import { GuideCondition, type GuideValue } from "./GuideCondition";

/** Input for the conditions of one kind: values by their names. */
export type GuideInput = Record<string, unknown>;

/** Conditions of one kind, which must all be true. The text "==|default|1|>=|data|3" contains two conditions. */
export class GuideConditionGroup {
	/**
	 * Holds one condition per key path, so ">=|data|3|<=|data|5" keeps only the second condition.
	 */
	private readonly mConditionDic = new Map<string, GuideCondition>();

	constructor(
		private readonly mGuideId: number,
		private readonly mConditionType: string,
		text: string,
	) {
		this.FillConditionDic(text);
	}

	get GuideId(): number {
		return this.mGuideId;
	}

	get ConditionType(): string {
		return this.mConditionType;
	}

	/** Conditions by their key paths. */
	get ConditionDic(): ReadonlyMap<string, GuideCondition> {
		return this.mConditionDic;
	}

	FillConditionDic(text: string): void {
		const parts = text.split("|");
		// "==|default" has two parts instead of three. Nothing is added then, and the empty group
		// is false in `Check`.
		if (parts.length % 3 !== 0) {
			this.logError("的条件可能出现错误");
			return;
		}
		for (let i = 0; i < parts.length; i += 3) this.AddCondition(parts[i + 1], parts[i + 2], parts[i]);
	}

	AddCondition(key: string, value: string, operation: string): void {
		if (this.mConditionDic.has(key)) this.logError(`的条件${key}出现重复，会被进行覆盖`);
		this.mConditionDic.set(key, GuideCondition.CreateCondition(key, value, operation));
	}

	Check(input: GuideInput | undefined): boolean {
		// The size test is needed because `every` returns true for an empty list.
		if (!input || this.mConditionDic.size === 0) return false;

		// Stops at the first false condition, so later ones are neither looked up nor logged.
		return [...this.mConditionDic.values()].every((condition) => condition.Check(this.valueFor(condition, input)));
	}

	private valueFor({ ConditionKey, ConditionKeyList }: GuideCondition, input: GuideInput): GuideValue | undefined {
		let value: unknown = input;
		for (const name of ConditionKeyList) {
			// Once a level is missing, the value stays undefined for the remaining names. Null
			// needs its own test because its `typeof` is also "object".
			value = typeof value === "object" && value !== null ? (value as GuideInput)[name] : undefined;
		}
		if (typeof value === "string" || typeof value === "number") return value;

		this.logError(`的条件${ConditionKey}拿不到值`);
		return undefined;
	}

	private logError(text: string): void {
		engine.platform.console.error(`${this.mGuideId}的条件类型${this.mConditionType}${text}`);
	}
}
