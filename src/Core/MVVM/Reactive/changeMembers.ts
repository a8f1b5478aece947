import { engine } from "@/Engine/Running";
import { MVVM_Observer } from "./MVVM_Observer";
import { MVVM_Util } from "./MVVM_Util";

/** Sets a list item or a field of an object. Needed because watchers do not notice `list[0] = value` or a new field. */
export function setMember(target: object, key: string | number, value: unknown): void {
	if (Array.isArray(target)) {
		const index = parseIndex(key);
		if (Number.isNaN(index)) return;

		target.length = Math.max(target.length, index);
		target.splice(index, 1, value);
		return;
	}
	const observer = key in target ? undefined : MVVM_Util.GetObserver(target);
	Object.assign(target, { [key]: value });
	if (!observer) return;

	MVVM_Observer.DefineReactiveProperty(target, key);
	observer.Dep.Notify();
}

/** Removes a list item or a field of an object. Watchers notice this change. */
export function deleteMember(target: object, key: string | number): void {
	if (Array.isArray(target)) {
		const index = parseIndex(key);
		if (!Number.isNaN(index)) target.splice(index, 1);
	} else if (key in target) {
		Reflect.deleteProperty(target, key);
		MVVM_Util.GetObserver(target)?.Dep.Notify();
	}
}

function parseIndex(key: string | number): number {
	const index = Number(key);
	if (Number.isNaN(index)) engine.platform.console.log(`无法对数组设置一个无效的索引：${index}`);
	return index;
}
