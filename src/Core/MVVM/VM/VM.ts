import { engine } from "@/Engine/Running";
import { MVVM_Observer } from "../Reactive/MVVM_Observer";
import type { MVVM_Watcher } from "../Reactive/MVVM_Watcher";
import { MVVM_Binder } from "./MVVM_Binder";

/** A value that windows can watch, with all that it holds. While it is not active only forced runs call back. */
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

	/** Watches the whole value, a member of it by its path ("hero.name"), or what a function makes of it. */
	BeginBind(source: string | ((value: T) => unknown) = ""): MVVM_Binder {
		const path = source ? `Value.${source}` : "Value";
		this.mBinder.AddValueGetter(
			typeof source === "function"
				? () => attempt(() => source(this.Value), `VMGetter获取值错误，\n错误Getter：${source.name}`)
				: () => attempt(() => follow(this, path), `VM从路径获取值错误，\n错误路径：${path}`),
		);
		return this.mBinder;
	}

	/** Switched on, every callback runs once with the present value. */
	Active(isActive: boolean): void {
		this.mIsActive = isActive;
		for (const watcher of this.mWatchers) watcher.Active(isActive);
	}

	/** The same value with watchers of its own, so that a window can switch its own on and off. */
	Copy(): VM<T> {
		const copy = new VM(this.Value);
		copy.mValue = this.mValue;
		return copy;
	}

	AddWatcher(watcher: MVVM_Watcher): void {
		this.mWatchers.push(watcher);
	}
}

function attempt(read: () => unknown, complaint: string): unknown {
	try {
		return read();
	} catch (error) {
		engine.platform.console.error(`${complaint}，\n错误信息：`, error);
		return null;
	}
}

/** Null when there is nothing, or an empty value, on the way. */
function follow(start: unknown, path: string): unknown {
	let value = start;
	for (const name of path.split(".")) {
		if (!value) return null;
		value = (value as Record<string, unknown>)[name];
	}
	return value;
}
