import type { Content } from "../Assets/Content";
import { Engine } from "../Engine";
import { logFailure } from "../Log";
import type { Platform } from "../Platform/Platform";
import { DESIGN_SIZE } from "../Scene/VisibleSize";
import { MemoryStorage } from "./MemoryStorage";
import { NodeFiles } from "./NodeFiles";
import { NodeHttp } from "./NodeHttp";
import { NodeSockets } from "./NodeSockets";
import { RecordingConsole } from "./RecordingConsole";
import { SilentAudio } from "./SilentAudio";
import { SteppedClock } from "./SteppedClock";
import { seeded } from "./seeded";
import { TestFingers } from "./TestFingers";
import { TypedText } from "./TypedText";

const NEW_YEAR_2027_NOON = Date.UTC(2027, 0, 1, 12);
const FRAME = 1 / 60;

// Logs promises that reject without a handler, because Node would otherwise end the process. The loop removes old
// listeners, because tests can load this module several times.
for (const one of process.listeners("unhandledRejection")) {
	if (one.name === logUnhandledRejection.name) process.off("unhandledRejection", one);
}
process.on("unhandledRejection", logUnhandledRejection);

/** Runs the engine without a screen. Time only passes in calls such as `step` and `hide`. */
export class HeadlessRun {
	readonly clock = new SteppedClock(NEW_YEAR_2027_NOON);
	readonly console = new RecordingConsole();
	readonly storage = new MemoryStorage();
	readonly keyboard = new TypedText();
	readonly engine: Engine;
	readonly fingers: TestFingers;

	/** Services in `replaced` are used in place of the default services. */
	constructor(replaced: Partial<Platform> = {}, content?: Content) {
		const platform = {
			clock: this.clock,
			random: seeded(1),
			console: this.console,
			storage: this.storage,
			device: { ...PHONE, screen: DESIGN_SIZE },
			keyboard: this.keyboard,
			pages: { open: () => ({ place() {}, close() {} }) },
			audio: new SilentAudio(this.clock),
			files: new NodeFiles(),
			http: new NodeHttp(),
			sockets: new NodeSockets(),
			scriptObject: () => undefined,
			restart() {},
			whenPageIsUsed: (callback: () => void) => callback(),
			exit() {},
			...replaced,
		} as Platform;
		this.engine = new Engine(platform, content);
		this.fingers = new TestFingers(this.engine);
	}

	/** Runs a single frame. `dt` is the length of the frame in seconds. */
	async step(dt = FRAME): Promise<void> {
		const { engine, clock } = this;
		engine.timers.shortestInterval = dt * 1000 + 1e-6;
		await clock.advance(dt * 1000, runPromiseCallbacks);
		engine.beginFrame(dt);
		await runPromiseCallbacks();
		engine.finishFrame(dt);
		await runEventLoopOnce();
	}

	async run(seconds: number, dt = FRAME): Promise<void> {
		const steps = Math.round(seconds / dt);
		for (let i = 0; i < steps; i++) await this.step(dt);
	}

	/** Simulates that the player leaves the game for some time: the clock moves, but no frames run. */
	async hide(milliseconds: number): Promise<void> {
		this.engine.appEvents.emit("hide");
		await this.clock.advance(milliseconds, runPromiseCallbacks);
	}

	show(options?: unknown): void {
		this.engine.appEvents.emit("show", options);
	}

	stop(): void {
		this.engine.stop();
	}
}

export const PHONE = {
	pixelRatio: 2,
	safeArea: { top: 0, bottom: 0, left: 0, right: 0 },
	system: "other",
	isBrowser: true,
} as const;

function logUnhandledRejection(error: unknown): void {
	logFailure("a promise without a handler", error);
}

/** Waits until all promise callbacks that are due have run. */
function runPromiseCallbacks(): Promise<void> {
	return new Promise((resolve) => process.nextTick(resolve));
}

/** Waits until the event loop has made one round, so that files and sockets can continue too. */
function runEventLoopOnce(): Promise<void> {
	return new Promise((resolve) => setImmediate(resolve));
}
