/*
 * Creates and evaluates single comparisons from guide condition texts. The operator selects a
 * class from a table, and that class decides whether both sides are compared as text or as whole
 * numbers. A check first rejects a missing value, then passes the rest to the comparison of the
 * class. Conditions don't change after construction, so they can be checked repeatedly.
 */
import { engine } from "@/Engine/Running";

export class GuideConditionOperation {
	static readonly sEqual = "==";
	static readonly sNotEqual = "!=";
	static readonly sGreater = ">";
	static readonly sLess = "<";
	static readonly sGreaterAndEqual = ">=";
	static readonly sLessAndEqual = "<=";
}

/** Value that a condition can check. */
export type GuideValue = string | number;

/** Compares the value at a key path, such as "data.storeId", with an expected value. */
export abstract class GuideCondition {
	private readonly mConditionKeyList: readonly string[];

	constructor(
		private readonly mConditionKey: string,
		private readonly mConditionValue: string,
		protected readonly mConditionOperation: string,
	) {
		// "data.storeId" becomes ["data", "storeId"], and the condition group follows these names
		// one level at a time.
		this.mConditionKeyList = mConditionKey.split(".");
	}

	static CreateCondition(key: string, value: string, operation: string): GuideCondition {
		const type = CONDITIONS[operation];
		// An unknown operator doesn't throw here. It gives a condition that reports the problem
		// when it is checked, and the key is kept because that message names it.
		return type ? new type(key, value, operation) : new GuideInvalidCondition(key, "", "");
	}

	get ConditionKey(): string {
		return this.mConditionKey;
	}

	get ConditionKeyList(): readonly string[] {
		return this.mConditionKeyList;
	}

	get ConditionValue(): string {
		return this.mConditionValue;
	}

	Check(value: GuideValue | undefined): boolean {
		// A missing value fails for every operator, even for "!=".
		return value !== undefined && this.Compare(value);
	}

	abstract Compare(value: GuideValue): boolean;
}

/** Compares two texts. Numbers are converted to text first. */
abstract class GuideStringCondition extends GuideCondition {
	Compare(value: GuideValue): boolean {
		// The texts must match exactly: the number 512000 becomes "512000", which differs from
		// "512000x", and "3.7" is not equal to "3".
		return this.CompareString(String(value), this.ConditionValue);
	}

	abstract CompareString(actual: string, expected: string): boolean;
}

/** Compares two whole numbers. A text such as "3.7" counts as 3. */
abstract class GuideNumberCondition extends GuideCondition {
	Compare(value: GuideValue): boolean {
		// Parsing stops at the first character that is not part of a whole number. "3.7" therefore
		// gives 3, which makes ">=|default|3" true and ">|default|3" false.
		const actual = Number.parseInt(String(value), 10);
		const expected = Number.parseInt(this.ConditionValue, 10);
		// An order comparison with NaN would be false anyway. The test exists so that a text such
		// as "many" is also reported.
		if (!Number.isNaN(actual) && !Number.isNaN(expected)) return this.CompareNumber(actual, expected);

		engine.platform.console.error(`<${this.ConditionKey}>检查值出现错误，条件值：${expected}，传入值：${actual}`);
		return false;
	}

	abstract CompareNumber(actual: number, expected: number): boolean;
}

class GuideEqualCondition extends GuideStringCondition {
	CompareString(actual: string, expected: string): boolean {
		return actual === expected;
	}
}

class GuideNotEqualCondition extends GuideStringCondition {
	CompareString(actual: string, expected: string): boolean {
		return actual !== expected;
	}
}

class GuideGreaterCondition extends GuideNumberCondition {
	CompareNumber(actual: number, expected: number): boolean {
		return actual > expected;
	}
}

class GuideLessCondition extends GuideNumberCondition {
	CompareNumber(actual: number, expected: number): boolean {
		return actual < expected;
	}
}

class GuideGreaterAndEqualCondition extends GuideNumberCondition {
	CompareNumber(actual: number, expected: number): boolean {
		return actual >= expected;
	}
}

class GuideLessAndEqualCondition extends GuideNumberCondition {
	CompareNumber(actual: number, expected: number): boolean {
		return actual <= expected;
	}
}

/** Condition with an unknown operator. It is never true. */
class GuideInvalidCondition extends GuideCondition {
	Compare(): boolean {
		engine.platform.console.error(`<${this.ConditionKey}>出现错误的引导条件值检测操作`);
		return false;
	}
}

/**
 * Must stay below the classes, because a class can't be used before its declaration has run.
 * `CreateCondition` can stand above the table, since it reads it only when it is called. A new
 * operator needs an entry here, or it counts as invalid.
 */
const CONDITIONS: Record<string, (new (key: string, value: string, operation: string) => GuideCondition) | undefined> =
	{
		[GuideConditionOperation.sEqual]: GuideEqualCondition,
		[GuideConditionOperation.sNotEqual]: GuideNotEqualCondition,
		[GuideConditionOperation.sGreater]: GuideGreaterCondition,
		[GuideConditionOperation.sLess]: GuideLessCondition,
		[GuideConditionOperation.sGreaterAndEqual]: GuideGreaterAndEqualCondition,
		[GuideConditionOperation.sLessAndEqual]: GuideLessAndEqualCondition,
	};
