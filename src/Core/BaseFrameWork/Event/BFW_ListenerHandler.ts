import type { PooledObject } from "../ObjectPool/BFW_SingleObjectPool";

// biome-ignore lint/suspicious/noExplicitAny: each key has arguments of its own
export type EventCallback = (...args: any[]) => void;

/** One listener of one key. */
export class BFW_ListenerHandler implements PooledObject {
	Func: EventCallback = () => {};
	Target: unknown = undefined;
	IsOnce = false;

	OnAllot(): void {}

	OnRecycle(): void {}
}
