/** A timer. Times are milliseconds. */
export class TimerHandler {
	constructor(
		readonly gameRunIId: number,
		/** With its arguments. */
		readonly cb: () => void,
	) {}
}

/** Runs on the platform's clock. */
export class AppTimerHandler extends TimerHandler {
	/** The platform's handle. */
	appRunId = 0;
}

/** Counts the frames' time. */
export class GameTimerHandler extends TimerHandler {
	intervalTime_ms = 0;
	/** Since it last fired. */
	runTime_ms = 0;
	isOnce = false;
}

/** Waits for a moment of the game clock. */
export class TimingHandler extends TimerHandler {
	triggerTimestamp = 0;
	/** Since the clock was last looked at. */
	runTime_ms = 0;
	/** From look to look. */
	intervalTime_ms = 1000;
}
