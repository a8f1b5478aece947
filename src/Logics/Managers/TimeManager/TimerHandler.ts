/** Timer of the `TimerManager`. All times in this file are in milliseconds. */
export class TimerHandler {
	constructor(
		/** Id with which the game can stop the timer. */
		readonly gameRunIId: number,
		/** Calls the timer's callback with its arguments. */
		readonly cb: () => void,
	) {}
}

/** Timer that runs on real time, also while the game draws no frames. */
export class AppTimerHandler extends TimerHandler {
	/** Id of the timer in `engine.timers`. */
	appRunId = 0;
}

/** Timer that runs on game time. Stands still while the game draws no frames. */
export class GameTimerHandler extends TimerHandler {
	intervalTime_ms = 0;
	/** Time that counts towards the next call. */
	runTime_ms = 0;
	isOnce = false;
}

/** Timer that fires at a certain time of the game clock. */
export class TimingHandler extends TimerHandler {
	triggerTimestamp = 0;
	/** Time that counts towards the next check of the game clock. */
	runTime_ms = 0;
	/** Time between two checks of the game clock. */
	intervalTime_ms = 1000;
}
