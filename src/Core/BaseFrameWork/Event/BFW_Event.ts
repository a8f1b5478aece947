import { engine } from "@/Engine/Running";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_SingleObjectPool } from "../ObjectPool/BFW_SingleObjectPool";
import { BFW_EventHandler } from "./BFW_EventHandler";
import { BFW_ListenerHandler, type EventCallback } from "./BFW_ListenerHandler";

export type EventKey = string | number;

/** Argument types of each event, by event key. Other modules add their events by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface EventArguments {}

/** Argument types of an event. Events that are not in `EventArguments` accept any arguments. */
export type ArgumentsOf<Key extends EventKey> = Key extends keyof EventArguments
	? EventArguments[Key]
	: Parameters<EventCallback>;

export type Listener<Key extends EventKey> = (...args: ArgumentsOf<Key>) => void;

/** Sends events to their listeners: `Emit` in the next frame, `EmitInCurFrame` immediately. */
export class BFW_Event {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.EventConfig)
	static Debug: BFW_Debug;

	private mEventHandlerMap = new Map<EventKey, BFW_EventHandler>();
	/** Events that wait for the next frame, with their latest arguments. */
	private mDelayEmitEventDic = new Map<EventKey, { arg: unknown[] }>();
	private mListenerHandlerPool = new BFW_SingleObjectPool(BFW_ListenerHandler);

	OnInit(): void {
		this.mEventHandlerMap = new Map();
		this.mDelayEmitEventDic = new Map();
		this.mListenerHandlerPool = new BFW_SingleObjectPool(BFW_ListenerHandler);
	}

	/** Removes all listeners. Events that still wait for the next frame are never delivered. */
	OnDispose(): void {
		this.mEventHandlerMap.clear();
		this.mDelayEmitEventDic = new Map();
	}

	On<Key extends EventKey>(key: Key, callback: Listener<Key>, target?: unknown): void {
		this.handlerFor(key).AddListener(callback as EventCallback, target);
	}

	/** Adds a listener that is removed just before its first call. */
	Once<Key extends EventKey>(key: Key, callback: Listener<Key>, target?: unknown): void {
		this.handlerFor(key).AddListener(callback as EventCallback, target, true);
	}

	Off(key: EventKey, callback: EventCallback, target?: unknown): void {
		this.find(key)?.RemoveListener(callback, target);
	}

	/** Removes all listeners of the target, for all events. */
	OffTarget(target: unknown): void {
		for (const handler of this.mEventHandlerMap.values()) handler.RemoveListenerTarget(target);
	}

	/** Delivers the event once in the next frame, with the arguments of the latest call. */
	async Emit<Key extends EventKey>(key: Key, ...args: ArgumentsOf<Key>): Promise<void> {
		const waiting = this.mDelayEmitEventDic;
		const pending = waiting.get(key);
		if (pending) {
			pending.arg = args;
			return;
		}
		const emission: { arg: unknown[] } = { arg: args };
		waiting.set(key, emission);
		await engine.waits.nextFrame();
		if (waiting !== this.mDelayEmitEventDic) return;

		// Must come before the listeners run. Otherwise an event that a listener emits again would be lost.
		waiting.delete(key);
		BFW_Event.Debug.Log(`延迟一帧发送事件：${key}`);
		this.find(key)?.TriggerListener(...emission.arg);
	}

	/** Delivers the event before this function returns. */
	EmitInCurFrame<Key extends EventKey>(key: Key, ...args: ArgumentsOf<Key>): void {
		BFW_Event.Debug.Log(`同一帧发送事件：${key}`);
		this.find(key)?.TriggerListener(...(args as unknown[]));
	}

	Clear(key: EventKey): void {
		BFW_Event.Debug.Log(`清空事件：${key}`);
		this.find(key)?.ClearListener();
	}

	Listeners(key: EventKey): EventCallback[] {
		return this.find(key)?.Listeners ?? [];
	}

	/** Returns the keys of all events that have listeners or had listeners before. */
	EventNames(): EventKey[] {
		return [...this.mEventHandlerMap.keys()];
	}

	ListenerCount(key: EventKey): number {
		return this.find(key)?.ListenerCount ?? 0;
	}

	All(): void {
		engine.platform.console.warn("暂不支持该函数");
	}

	private handlerFor(key: EventKey): BFW_EventHandler {
		const present = this.mEventHandlerMap.get(key);
		if (present) return present;

		const handler = new BFW_EventHandler(key, this.mListenerHandlerPool);
		this.mEventHandlerMap.set(key, handler);
		return handler;
	}

	private find(key: EventKey): BFW_EventHandler | undefined {
		const handler = this.mEventHandlerMap.get(key);
		if (!handler) BFW_Event.Debug.Warn(`不存在事件处理<${key}>`);
		return handler;
	}
}
