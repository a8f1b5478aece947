import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { SDKHelper } from "../Helper/SDKHelper";
import type { GameEnterOptions } from "./records";

// biome-ignore lint/suspicious/noExplicitAny: a show handler may read the platform's options
export type LifeHandler = (options?: any) => unknown;

/**
 * Selects the handlers to remove: all handlers (no arguments), all handlers of one target, or one handler of one
 * target.
 */
export type OffArguments = [] | [target: unknown] | [handler: LifeHandler, target: unknown];

type HandlerMap = Map<unknown, LifeHandler[]>;

/**
 * Calls the game's handlers when the application comes to the foreground or goes to the background. Only the newest
 * instance works, because its constructor removes all earlier listeners from the application's events.
 */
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

	/**
	 * Returns the options with which the platform started the game. Returns null if the platform offers no such options.
	 */
	LaunchOptions(): GameEnterOptions | null {
		return SDKHelper.DefaultGameEnterOptions();
	}

	/**
	 * Returns the options with which the game last came to the foreground. Returns null if the platform offers no such
	 * options.
	 */
	ShowOptions(): GameEnterOptions | null {
		return SDKHelper.DefaultGameEnterOptions();
	}

	/**
	 * Adds a handler that runs before the show handlers. The show handlers wait until the promises of all these handlers
	 * are resolved.
	 */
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
	 * Runs the handlers added with `OnBeforeShow`, waits for their promises, then runs the show handlers. If one of the
	 * promises is rejected, no show handler runs, and the returned promise is rejected too.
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

	/**
	 * Adds the handler, unless its target already has the same handler. Handlers run target by target, in the order in
	 * which the targets were added. A target keeps its position even if its handlers are removed one by one.
	 */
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

	/**
	 * Calls all handlers and returns their results. If a handler throws, logs the error and goes on with the next
	 * handler.
	 */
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
