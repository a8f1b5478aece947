import type { MVVM_Observer } from "./MVVM_Observer";

/** Name of the hidden field in which an observed object or list keeps its observer. */
const OB_KEY = "__mvvm_ob__";

export class MVVM_Util {
	static IsValue(value: unknown): value is number | string | boolean {
		return typeof value === "number" || typeof value === "string" || typeof value === "boolean";
	}

	static GetObserver(value: unknown): MVVM_Observer | undefined {
		const isObserved = typeof value === "object" && value !== null && Object.hasOwn(value, OB_KEY);
		return isObserved ? (value as { [OB_KEY]: MVVM_Observer })[OB_KEY] : undefined;
	}

	static SetObserver(target: object, observer: MVVM_Observer): void {
		MVVM_Util.DefineValue(target, OB_KEY, observer);
	}

	/** Adds a hidden field. `Object.keys` and JSON texts do not contain this field. */
	static DefineValue(target: object, key: string, value: unknown): void {
		Object.defineProperty(target, key, { value });
	}
}
