import { MVVM_Util } from "./MVVM_Util";

const HijackFunctionNameList = ["push", "pop", "shift", "unshift", "splice", "sort", "reverse"] as const;

/** Prototype of observed lists. Functions such as `push` also notify the list's observer. */
const sOperations: object = Object.create(Array.prototype);

for (const name of HijackFunctionNameList) {
	MVVM_Util.DefineValue(sOperations, name, function (this: unknown[], ...args: unknown[]) {
		const result = (Array.prototype[name] as (...args: unknown[]) => unknown).apply(this, args);
		MVVM_Util.GetObserver(this)?.ListChanged(NewlyIncreasedElement(name, args));
		return result;
	});
}

export class MVVM_ArrayHijack {
	/**
	 * Makes functions such as `push` notify the list's observer. Watchers do not notice `list[0] = value`: use
	 * `MVVM.Set`.
	 */
	static Hijack(list: unknown[]): void {
		Object.setPrototypeOf(list, sOperations);
	}
}

function NewlyIncreasedElement(name: (typeof HijackFunctionNameList)[number], args: unknown[]): unknown[] {
	if (name === "splice") return args.slice(2);
	return name === "push" || name === "unshift" ? args : [];
}
