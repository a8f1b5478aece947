import type { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { EnumNumberIntType } from "../Reactive/EnumNumberIntType";
import { MVVM_Watcher, NO_ROUNDING, type WatchCallback } from "../Reactive/MVVM_Watcher";
import { BindComponentCallback } from "./MVVM_ComponentCallback";
import type { VM } from "./VM";

/** Says step by step how a value is to be watched; nothing happens before `EndBind`, after which it can be used again. */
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

	/** Texts show the value, a node is shown while it is true. */
	AddComponent(component: Component | Node): this {
		return this.AddCallback(BindComponentCallback(component));
	}

	/** Calls back within the change, not after the present call chain. */
	Sync(): this {
		this.mIsSync = true;
		return this;
	}

	/** Calls back once to begin with. */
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

	/** The callbacks are called on the target. */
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
