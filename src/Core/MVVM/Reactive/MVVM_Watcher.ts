import { engine } from "@/Engine/Running";
import { EnumNumberIntType } from "./EnumNumberIntType";
import { IsSameObject } from "./IsSameObject";
import { MVVM_Dep } from "./MVVM_Dep";
import { MAX_RUNS, MVVM_Scheduler } from "./MVVM_Scheduler";
import { MVVM_Util } from "./MVVM_Util";

// biome-ignore lint/suspicious/noExplicitAny: each watched value has a type of its own
export type WatchCallback = (value: any, old: any, watcher: MVVM_Watcher) => void;

/** Value of `DecimalPlaces` that means: do not round to decimal places. */
export const NO_ROUNDING = Number.MAX_VALUE;

/** Calls a callback when a value has changed. The callback receives copies of the new and the old value. */
export class MVVM_Watcher {
	private static sId = 0;

	readonly Id = MVVM_Watcher.sId++;
	/** True: runs immediately after a change. False: runs after the current code has finished. */
	IsSync = false;
	NumberIntType = EnumNumberIntType.eNone;
	DecimalPlaces = NO_ROUNDING;

	private mValue: unknown;
	/** True if the next run calls the callback even if the value has not changed. */
	private mIsForceRun = false;
	/**
	 * Counts the calls of the callback until the first of these calls has ended. Limited by `MAX_RUNS`, because a
	 * callback can trigger itself without end.
	 */
	private mNestedRuns = 0;

	constructor(
		private readonly mGetter: () => unknown,
		private readonly mCb: WatchCallback,
		private readonly mCbTarget: unknown,
		private mActive: boolean,
	) {
		this.mValue = this.GetValue();
	}

	/** Switches the watcher on or off. Switching on also calls the callback, even without a change. */
	Active(isActive: boolean): void {
		this.mActive = isActive;
		this.mIsForceRun = isActive;
		if (isActive) this.Update();
	}

	ForceRun(): void {
		this.mIsForceRun = true;
		this.Update();
	}

	/** Runs the watcher now or later, depending on `IsSync`. */
	Update(): void {
		if (this.IsSync) this.Run();
		else MVVM_Scheduler.QueueWatcher(this);
	}

	Run(): void {
		if (!this.mActive && !this.mIsForceRun) return;

		const value = this.GetValue();
		const old = this.mValue;
		if (!this.mIsForceRun && IsSameObject(old, value)) return;

		this.mIsForceRun = false;
		this.mValue = value;
		if (this.mNestedRuns < MAX_RUNS) this.TriggerCallback(value, old);
		else this.ReportCircle();
	}

	/** Logs that callbacks change each other's values without end. */
	ReportCircle(): void {
		engine.platform.console.error(`MVVM_Watcher的回调互相改变监听的值，停止调用：${this.mCb.name}`);
	}

	private GetValue(): unknown {
		let value: unknown = null;
		MVVM_Dep.PushWatcher(this);
		try {
			value = this.mGetter();
			if (typeof value === "number") return this.round(value);
			return MVVM_Util.IsValue(value) ? value : JSON.parse(JSON.stringify(value));
		} catch (error) {
			engine.platform.console.error("MVVM_Watcher获取VM对象的值错误, 错误信息:\n", error);
			return value;
		} finally {
			MVVM_Dep.PopWatcher();
		}
	}

	private TriggerCallback(value: unknown, old: unknown): void {
		const isFirst = this.mNestedRuns++ === 0;
		try {
			this.mCb.call(this.mCbTarget, value, old, this);
		} catch (error) {
			const { name } = this.mCb;
			engine.platform.console.error(
				`MVVM_Watcher调用监听VM对象值变化的回调报错, \n错误的回调：\n ${name} \n错误信息:\n`,
				error,
			);
		} finally {
			if (isFirst) this.mNestedRuns = 0;
		}
	}

	private round(value: number): number {
		switch (this.NumberIntType) {
			case EnumNumberIntType.eCeil:
				return Math.ceil(value);
			case EnumNumberIntType.eFloor:
				return Math.floor(value);
			case EnumNumberIntType.eRound:
				return Math.round(value);
			default:
				return this.DecimalPlaces === NO_ROUNDING ? value : Number(value.toFixed(this.DecimalPlaces));
		}
	}
}
