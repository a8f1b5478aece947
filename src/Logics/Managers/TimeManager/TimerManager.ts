import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { AppTimerHandler, GameTimerHandler, type TimerHandler, TimingHandler } from "./TimerHandler";

type Callback<Args extends unknown[]> = (...arg: Args) => void;

/**
 * Timers of the game. "InGame" timers stand still while the game draws no frames. "InApp" timers use real time.
 * `SetTiming` uses the game clock.
 */
export class TimerManager {
	private static sId = 0;

	private mGameTimerHandlerDic = new Map<number, GameTimerHandler>();
	private mAppTimerHandlerDic = new Map<number, AppTimerHandler>();
	private mTimingHandlerDic = new Map<number, TimingHandler>();

	OnInit(): void {
		this.clearAll();
	}

	OnUpdate(dt: number, timeStamp: number): void {
		this.UpdateTimeOutInGameDic(dt);
		this.UpdateTimingDic(dt, timeStamp);
	}

	OnDispose(): void {
		this.clearAll();
	}

	// ---- game time

	SetTimeOutInGame_ms<Args extends unknown[]>(cb: Callback<Args>, delay: number, ...arg: Args): number {
		return this.addGameTimer(new GameTimerHandler(++TimerManager.sId, () => cb(...arg)), delay, true);
	}

	SetTimeOutInGame_s<Args extends unknown[]>(cb: Callback<Args>, delay: number, ...arg: Args): number {
		return this.SetTimeOutInGame_ms(cb, delay * 1000, ...arg);
	}

	SetIntervalInGame_ms<Args extends unknown[]>(cb: Callback<Args>, period: number, ...arg: Args): number {
		return this.addGameTimer(new GameTimerHandler(++TimerManager.sId, () => cb(...arg)), period, false);
	}

	SetIntervalInGame_s<Args extends unknown[]>(cb: Callback<Args>, period: number, ...arg: Args): number {
		return this.SetIntervalInGame_ms(cb, period * 1000, ...arg);
	}

	/** Waits in game time. Resolves with the id of the timer. */
	Wait(seconds: number): Promise<number> {
		return new Promise((resolve) => {
			const id = this.SetTimeOutInGame_s(() => resolve(id), seconds);
		});
	}

	async WaitOneFrame(): Promise<void> {
		await this.Wait(0);
	}

	// ---- real time

	SetTimeOutInApp_ms<Args extends unknown[]>(cb: Callback<Args>, delay: number, ...arg: Args): number {
		const handler = new AppTimerHandler(++TimerManager.sId, () => cb(...arg));
		const fire = () => {
			this.mAppTimerHandlerDic.delete(handler.gameRunIId);
			run(handler);
		};
		handler.appRunId = engine.timers.setTimeout(fire, delay);
		this.mAppTimerHandlerDic.set(handler.gameRunIId, handler);
		return handler.gameRunIId;
	}

	SetTimeOutInApp_s<Args extends unknown[]>(cb: Callback<Args>, delay: number, ...arg: Args): number {
		return this.SetTimeOutInApp_ms(cb, delay * 1000, ...arg);
	}

	SetIntervalInApp_ms<Args extends unknown[]>(cb: Callback<Args>, period: number, ...arg: Args): number {
		const handler = new AppTimerHandler(++TimerManager.sId, () => cb(...arg));
		handler.appRunId = engine.timers.setInterval(() => run(handler), period);
		this.mAppTimerHandlerDic.set(handler.gameRunIId, handler);
		return handler.gameRunIId;
	}

	SetIntervalInApp_s<Args extends unknown[]>(cb: Callback<Args>, period: number, ...arg: Args): number {
		return this.SetIntervalInApp_ms(cb, period * 1000, ...arg);
	}

	// ---- the game clock

	/** Calls the callback when the game clock has reached the time stamp. The first check is after one second. */
	SetTiming<Args extends unknown[]>(cb: Callback<Args>, triggerTimestamp: number, ...arg: Args): number {
		const handler = new TimingHandler(++TimerManager.sId, () => cb(...arg));
		handler.triggerTimestamp = triggerTimestamp;
		this.mTimingHandlerDic.set(handler.gameRunIId, handler);
		return handler.gameRunIId;
	}

	// ---- stopping timers

	/** Stops a timeout or an interval, in game time or in real time. */
	ClearTimeOut(id: number): void {
		if (this.mGameTimerHandlerDic.delete(id)) return;

		engine.timers.clear(this.mAppTimerHandlerDic.get(id)?.appRunId);
		this.mAppTimerHandlerDic.delete(id);
	}

	ClearInterval(id: number): void {
		this.ClearTimeOut(id);
	}

	ClearTiming(id: number): void {
		this.mTimingHandlerDic.delete(id);
	}

	private addGameTimer(handler: GameTimerHandler, interval: number, isOnce: boolean): number {
		handler.intervalTime_ms = interval;
		handler.isOnce = isOnce;
		this.mGameTimerHandlerDic.set(handler.gameRunIId, handler);
		return handler.gameRunIId;
	}

	/** Fires the timers that are due, each timer at most once per frame. */
	private UpdateTimeOutInGameDic(dt: number): void {
		for (const handler of [...this.mGameTimerHandlerDic.values()]) {
			if (this.mGameTimerHandlerDic.get(handler.gameRunIId) !== handler) continue;

			handler.runTime_ms += dt * 1000;
			if (handler.runTime_ms < handler.intervalTime_ms) continue;

			handler.runTime_ms -= handler.intervalTime_ms;
			if (handler.isOnce) this.mGameTimerHandlerDic.delete(handler.gameRunIId);
			run(handler);
		}
	}

	/** Fires the timers of `SetTiming` that are due. Does not check every timer in every frame. */
	private UpdateTimingDic(dt: number, now: number): void {
		for (const handler of [...this.mTimingHandlerDic.values()]) {
			if (this.mTimingHandlerDic.get(handler.gameRunIId) !== handler) continue;

			handler.runTime_ms += dt * 1000;
			if (handler.runTime_ms < handler.intervalTime_ms) continue;

			handler.runTime_ms -= handler.intervalTime_ms;
			const remaining = handler.triggerTimestamp - now;
			if (remaining <= 0) {
				this.mTimingHandlerDic.delete(handler.gameRunIId);
				run(handler);
			} else if (remaining <= handler.intervalTime_ms) handler.intervalTime_ms = remaining / 2;
		}
	}

	private clearAll(): void {
		for (const { appRunId } of this.mAppTimerHandlerDic.values()) engine.timers.clear(appRunId);
		this.mGameTimerHandlerDic = new Map();
		this.mAppTimerHandlerDic = new Map();
		this.mTimingHandlerDic = new Map();
		TimerManager.sId = 0;
	}
}

/** Calls the callback of a timer. Logs errors, so that the other timers still fire. */
function run({ cb, gameRunIId }: TimerHandler): void {
	try {
		cb();
	} catch (error) {
		logFailure(`the callback of timer ${gameRunIId}`, error);
	}
}
