import { engine } from "@/Engine/Running";
import { MVVM_Observer } from "../Reactive/MVVM_Observer";
import type { MVVM_Watcher } from "../Reactive/MVVM_Watcher";
import { MVVM_Binder } from "./MVVM_Binder";

/** Holds a value that can be watched. Changes are only reported while the VM is active. */
export class VM<T> {
	private readonly mWatchers: MVVM_Watcher[] = [];
	private readonly mBinder = new MVVM_Binder(this);
	private mValue: { v: T };

	constructor(
		value: T,
		private mIsActive = false,
	) {
		this.mValue = { v: value };
		MVVM_Observer.Observer(this.mValue);
	}

	get IsActive(): boolean {
		return this.mIsActive;
	}

	get Value(): T {
		return this.mValue.v;
	}

	set Value(value: T) {
		this.mValue.v = value;
	}

	/** Starts a binding to the whole value, to one of its fields ("hero.name"), or to the result of a function. */
	BeginBind(source: string | ((value: T) => unknown) = ""): MVVM_Binder {
		const path = source ? `Value.${source}` : "Value";
		this.mBinder.AddValueGetter(
			typeof source === "function"
				? () => readOrNull(() => source(this.Value), `VMGetter获取值错误，\n错误Getter：${source.name}`)
				: () => readOrNull(() => valueAtPath(this, path), `VM从路径获取值错误，\n错误路径：${path}`),
		);
		return this.mBinder;
	}

	/** Switches all callbacks on or off. Switching on also calls each callback once. */
	Active(isActive: boolean): void {
		this.mIsActive = isActive;
		for (const watcher of this.mWatchers) watcher.Active(isActive);
	}

	/**
	 * Returns a VM that shares the value of this VM but has its own watchers. These watchers can be switched on and off
	 * separately.
	 */
	Copy(): VM<T> {
		const copy = new VM(this.Value);
		copy.mValue = this.mValue;
		return copy;
	}

	AddWatcher(watcher: MVVM_Watcher): void {
		this.mWatchers.push(watcher);
	}
}

function readOrNull(read: () => unknown, message: string): unknown {
	try {
		return read();
	} catch (error) {
		engine.platform.console.error(`${message}，\n错误信息：`, error);
		return null;
	}
}

/** Returns the value at the path. Returns null or undefined if there is no such value. */
function valueAtPath(start: unknown, path: string): unknown {
	let value = start;
	for (const name of path.split(".")) {
		if (!value) return null;
		value = (value as Record<string, unknown>)[name];
	}
	return value;
}
