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

// Node would end on it. Tests load the modules anew: then the last one listens, and nothing may hold on to those before.
for (const one of process.listeners("unhandledRejection")) {
	if (one.name === logLostPromise.name) process.off("unhandledRejection", one);
}
process.on("unhandledRejection", logLostPromise);

/** The engine without a screen, on a clock that moves by hand: the same steps end in the same state. */
export class HeadlessRun {
	readonly clock = new SteppedClock(NEW_YEAR_2027_NOON);
	readonly console = new RecordingConsole();
	readonly storage = new MemoryStorage();
	readonly keyboard = new TypedText();
	readonly engine: Engine;
	readonly fingers: TestFingers;

	/** Every service of the platform can be replaced. */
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
			whenUsed: (callback: () => void) => callback(),
			exit() {},
			...replaced,
		} as Platform;
		this.engine = new Engine(platform, content);
		this.fingers = new TestFingers(this.engine);
	}

	/** One frame: timers that are due, waits, all their continuations, then the updates. */
	async step(dt = FRAME): Promise<void> {
		const { engine, clock } = this;
		engine.timers.shortestInterval = dt * 1000 + 1e-6;
		await clock.advance(dt * 1000, settle);
		engine.beginFrame(dt);
		await settle();
		engine.finishFrame(dt);
		await turn();
	}

	async run(seconds: number, dt = FRAME): Promise<void> {
		const steps = Math.round(seconds / dt);
		for (let i = 0; i < steps; i++) await this.step(dt);
	}

	/** The player turns to another application: wall time goes on, frames don't. */
	async hide(milliseconds: number): Promise<void> {
		this.engine.appEvents.emit("hide");
		await this.clock.advance(milliseconds, settle);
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

function logLostPromise(error: unknown): void {
	logFailure("a promise that nobody awaits", error);
}

/** Node comes to its next tick when every continuation has run. */
function settle(): Promise<void> {
	return new Promise((resolve) => process.nextTick(resolve));
}

/** Once round the event loop, so that files and sockets have their turn too. */
function turn(): Promise<void> {
	return new Promise((resolve) => setImmediate(resolve));
}
