import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { SDKHelper } from "../Helper/SDKHelper";
import type { GameEnterOptions } from "./records";

// biome-ignore lint/suspicious/noExplicitAny: a show handler may read the platform's options
export type LifeHandler = (options?: any) => unknown;

/** Selects the handlers to remove: all handlers, all handlers of one target, or one handler. */
export type OffArguments = [] | [target: unknown] | [handler: LifeHandler, target: unknown];

type HandlerMap = Map<unknown, LifeHandler[]>;

/** Calls the game's handlers when the application is shown or hidden. A new instance disables the earlier instances. */
export abstract class ABS_Event {
	private readonly mOnBeforeShowEventHandlerMap: HandlerMap = new Map();
	private readonly mOnShowEventHandlerMap: HandlerMap = new Map();
	private readonly mOnHideEventHandlerMap: HandlerMap = new Map();

	constructor() {
		const { appEvents } = engine;
		appEvents.off("show");
		appEvents.off("hide");
		const logRejection = (error: unknown) => logFailure("a handler of `OnBeforeShow`", error);
		appEvents.on("show", (options) => void this.TriggerShowEvent(options).catch(logRejection), this);
		appEvents.on("hide", this.TriggerHideEvent, this);
	}

	/** Returns the options with which the platform started the game, or null if there are none. */
	LaunchOptions(): GameEnterOptions | null {
		return SDKHelper.DefaultGameEnterOptions();
	}

	/** Returns the options with which the game last came to the foreground, or null if there are none. */
	ShowOptions(): GameEnterOptions | null {
		return SDKHelper.DefaultGameEnterOptions();
	}

	/** Adds a handler that runs before the show handlers. The show handlers wait for the handler's promise. */
	OnBeforeShow(handler: LifeHandler, target?: unknown): void {
		this.OnEventHandlerMap(this.mOnBeforeShowEventHandlerMap, handler, target);
	}

	OffBeforeShow(...which: OffArguments): void {
		this.OffEventHandlerMap(this.mOnBeforeShowEventHandlerMap, which);
	}

	OnShow(handler: LifeHandler, target?: unknown): void {
		this.OnEventHandlerMap(this.mOnShowEventHandlerMap, handler, target);
	}

	OffShow(...which: OffArguments): void {
		this.OffEventHandlerMap(this.mOnShowEventHandlerMap, which);
	}

	/**
	 * Runs the handlers of `OnBeforeShow` and waits for their promises, then runs the show handlers. If one of these
	 * promises is rejected, no show handler runs.
	 */
	async TriggerShowEvent(options?: unknown): Promise<void> {
		await Promise.all(this.TriggerEventHandlerMap(this.mOnBeforeShowEventHandlerMap));
		this.TriggerEventHandlerMap(this.mOnShowEventHandlerMap, options);
	}

	OnHide(handler: LifeHandler, target?: unknown): void {
		this.OnEventHandlerMap(this.mOnHideEventHandlerMap, handler, target);
	}

	OffHide(...which: OffArguments): void {
		this.OffEventHandlerMap(this.mOnHideEventHandlerMap, which);
	}

	TriggerHideEvent(): void {
		this.TriggerEventHandlerMap(this.mOnHideEventHandlerMap);
	}

	abstract OnExit(handler: LifeHandler): void;
	abstract OnAudioInterruptionBegin(handler: LifeHandler): void;
	abstract OnAudioInterruptionEnd(handler: LifeHandler): void;

	/** Adds the handler, unless its target already has the same handler. */
	private OnEventHandlerMap(map: HandlerMap, handler: LifeHandler, target: unknown): void {
		const handlers = map.get(target) ?? [];
		map.set(target, handlers);
		if (!handlers.includes(handler)) handlers.push(handler);
	}

	private OffEventHandlerMap(map: HandlerMap, which: OffArguments): void {
		if (which.length === 0) map.clear();
		if (which.length === 1) map.delete(which[0]);
		if (which.length !== 2) return;

		const [handler, target] = which;
		const handlers = map.get(target) ?? [];
		const index = handlers.indexOf(handler);
		if (index >= 0) handlers.splice(index, 1);
	}

	/** Calls all handlers and returns their results. An error in one handler does not stop the others. */
	private TriggerEventHandlerMap(map: HandlerMap, options?: unknown): unknown[] {
		const calls = [...map].flatMap(([target, handlers]) => handlers.map((handler) => ({ target, handler })));
		return calls.map(({ target, handler }) => {
			try {
				return handler.call(target, options);
			} catch (error) {
				return logFailure(`the show or hide handler "${handler.name}"`, error);
			}
		});
	}
}
