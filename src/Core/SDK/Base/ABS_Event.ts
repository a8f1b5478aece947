import { logFailure } from "@/Engine/Log";
import { engine } from "@/Engine/Running";
import { SDKHelper } from "../Helper/SDKHelper";
import type { GameEnterOptions } from "./records";

// biome-ignore lint/suspicious/noExplicitAny: a show handler may read the platform's options
export type LifeHandler = (options?: any) => unknown;

/** Nothing takes all handlers off, a target all of its own, a handler with its target that one. */
export type OffArguments = [] | [target: unknown] | [handler: LifeHandler, target: unknown];

type HandlerMap = Map<unknown, LifeHandler[]>;

/** Brings the application's way to the foreground and to the background into the game. The part made last hears it. */
export abstract class ABS_Event {
	private readonly mOnBeforeShowEventHandlerMap: HandlerMap = new Map();
	private readonly mOnShowEventHandlerMap: HandlerMap = new Map();
	private readonly mOnHideEventHandlerMap: HandlerMap = new Map();

	constructor() {
		const { appEvents } = engine;
		appEvents.off("show");
		appEvents.off("hide");
		const showHandlersStayAway = (error: unknown) => logFailure("a handler before the show", error);
		appEvents.on("show", (options) => void this.TriggerShowEvent(options).catch(showHandlersStayAway), this);
		appEvents.on("hide", this.TriggerHideEvent, this);
	}

	/** How the platform started the game. */
	LaunchOptions(): GameEnterOptions | null {
		return SDKHelper.DefaultGameEnterOptions();
	}

	/** How the game came to the foreground last. */
	ShowOptions(): GameEnterOptions | null {
		return SDKHelper.DefaultGameEnterOptions();
	}

	/** The show handlers wait until all of these, promises included, are done. */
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

	/** When a promise of a handler before the show fails, so does this, and no show handler is called. */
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

	/** A target keeps its turn, also when it has no handler left. */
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
		const place = handlers.indexOf(handler);
		if (place >= 0) handlers.splice(place, 1);
	}

	/** What the handlers have returned. One that throws is logged and keeps nobody else from his turn. */
	private TriggerEventHandlerMap(map: HandlerMap, options?: unknown): unknown[] {
		const calls = [...map].flatMap(([target, handlers]) => handlers.map((handler) => ({ target, handler })));
		return calls.map(({ target, handler }) => {
			try {
				return handler.call(target, options);
			} catch (error) {
				return logFailure(`the handler "${handler.name}" of the application's life`, error);
			}
		});
	}
}
