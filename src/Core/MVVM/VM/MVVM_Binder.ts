import type { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { EnumNumberIntType } from "../Reactive/EnumNumberIntType";
import { MVVM_Watcher, NO_ROUNDING, type WatchCallback } from "../Reactive/MVVM_Watcher";
import { BindComponentCallback } from "./MVVM_ComponentCallback";
import type { VM } from "./VM";

/** Collects the settings for watching a value. `EndBind` starts the watching. */
export class MVVM_Binder {
	private mValueGetter: (() => unknown) | null = null;
	private mCallbacks: WatchCallback[] = [];
	private mIsSync = false;
	private mIsRun = false;
	private mNumIntType = EnumNumberIntType.eNone;
	private mDecimal = NO_ROUNDING;

	constructor(private readonly mVM: VM<unknown>) {}

	AddValueGetter(getter: () => unknown): void {
		this.mValueGetter = getter;
	}

	AddCallback(callback: WatchCallback): this {
		this.mCallbacks.push(callback);
		return this;
	}

	/** Shows the value in a `TextView`, or makes a node active while the value is true. */
	AddComponent(component: Component | Node): this {
		return this.AddCallback(BindComponentCallback(component));
	}

	/** Calls the callbacks immediately when the value changes, not after the current code has finished. */
	Sync(): this {
		this.mIsSync = true;
		return this;
	}

	/** Calls the callbacks once at the start of the watching, even if the value has not changed. */
	Run(): this {
		this.mIsRun = true;
		return this;
	}

	Ceil(): this {
		this.mNumIntType = EnumNumberIntType.eCeil;
		return this;
	}

	Floor(): this {
		this.mNumIntType = EnumNumberIntType.eFloor;
		return this;
	}

	Round(): this {
		this.mNumIntType = EnumNumberIntType.eRound;
		return this;
	}

	DecimalPlaces(count: number): this {
		this.mDecimal = count;
		return this;
	}

	/** Starts watching the value. `target` is the `this` of the callbacks. */
	EndBind(target?: unknown): void {
		const { mValueGetter, mCallbacks, mIsSync, mIsRun, mNumIntType, mDecimal } = this;
		this.Clean();
		if (!mValueGetter) return;

		for (const callback of mCallbacks) {
			const watcher = new MVVM_Watcher(mValueGetter, callback, target, this.mVM.IsActive);
			this.mVM.AddWatcher(watcher);
			watcher.NumberIntType = mNumIntType;
			watcher.DecimalPlaces = mDecimal;
			watcher.IsSync = mIsSync;
			if (mIsRun) watcher.ForceRun();
		}
	}

	Clean(): void {
		this.mValueGetter = null;
		this.mCallbacks = [];
		this.mIsSync = false;
		this.mIsRun = false;
		this.mNumIntType = EnumNumberIntType.eNone;
		this.mDecimal = NO_ROUNDING;
	}
}
