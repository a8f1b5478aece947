import { MVVM_Util } from "./MVVM_Util";

const HijackFunctionNameList = ["push", "pop", "shift", "unshift", "splice", "sort", "reverse"] as const;

/** The operations of every list, of which those that change it tell its observer. */
const sOperations: object = Object.create(Array.prototype);

for (const name of HijackFunctionNameList) {
	MVVM_Util.DefineValue(sOperations, name, function (this: unknown[], ...args: unknown[]) {
		const result = (Array.prototype[name] as (...args: unknown[]) => unknown).apply(this, args);
		MVVM_Util.GetObserver(this)?.ListChanged(NewlyIncreasedElement(name, args));
		return result;
	});
}

export class MVVM_ArrayHijack {
	/** Other lists keep their operations. Writing an item by its index goes unnoticed: use `Set`. */
	static Hijack(list: unknown[]): void {
		Object.setPrototypeOf(list, sOperations);
	}
}

function NewlyIncreasedElement(name: (typeof HijackFunctionNameList)[number], args: unknown[]): unknown[] {
	if (name === "splice") return args.slice(2);
	return name === "push" || name === "unshift" ? args : [];
}
