import type { PooledObject } from "../ObjectPool/BFW_SingleObjectPool";

// biome-ignore lint/suspicious/noExplicitAny: each key has arguments of its own
export type EventCallback = (...args: any[]) => void;

/** Listener of an event: a callback and its target. */
export class BFW_ListenerHandler implements PooledObject {
	Func: EventCallback = () => {};
	Target: unknown = undefined;
	IsOnce = false;

	OnAllot(): void {}

	OnRecycle(): void {}
}
