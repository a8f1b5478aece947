import { logFailure } from "@/Engine/Log";
import type { BFW_SingleObjectPool } from "../ObjectPool/BFW_SingleObjectPool";
import type { BFW_ListenerHandler, EventCallback } from "./BFW_ListenerHandler";

/**
 * Position in a target's list of listeners while an event is delivered. Corrected if a listener is removed meanwhile.
 */
interface Walk {
	records: BFW_ListenerHandler[];
	next: number;
}

/**
 * Listeners of one event, grouped by target. Targets and callbacks are called in the order in which they were added.
 */
export class BFW_EventHandler {
	private readonly mTargetMap = new Map<unknown, BFW_ListenerHandler[]>();
	private readonly mWalks: Walk[] = [];

	constructor(
		readonly EventKey: string | number,
		private readonly mPool: BFW_SingleObjectPool<BFW_ListenerHandler>,
	) {}

	/** Adds a listener. Returns false if the same callback is already registered for the same target. */
	AddListener(callback: EventCallback, target: unknown, isOnce = false): boolean {
		const records = this.mTargetMap.get(target) ?? [];
		if (records.some((record) => record.Func === callback)) return false;

		const record = this.mPool.Allot();
		record.Func = callback;
		record.Target = target;
		record.IsOnce = isOnce;
		records.push(record);
		this.mTargetMap.set(target, records);
		return true;
	}

	/**
	 * Removes the listener. Returns false if there is no such listener.
	 * The target keeps its place in the order, even if it has no listener left.
	 */
	RemoveListener(callback: EventCallback, target: unknown): boolean {
		const records = this.mTargetMap.get(target) ?? [];
		const place = records.findIndex((record) => record.Func === callback);
		if (place < 0) return false;

		this.removeAt(records, place);
		return true;
	}

	RemoveListenerTarget(target: unknown): void {
		const records = this.mTargetMap.get(target);
		if (!records) return;

		this.mPool.RecycleMany(records);
		records.length = 0;
		this.mTargetMap.delete(target);
	}

	ClearListener(): void {
		for (const target of [...this.mTargetMap.keys()]) this.RemoveListenerTarget(target);
	}

	/**
	 * Calls all listeners. A listener that is removed during the delivery is not called any more.
	 * A listener that is added during the delivery is called too, unless the delivery has already passed its target.
	 */
	TriggerListener(...args: unknown[]): void {
		for (const records of this.mTargetMap.values()) {
			const walk: Walk = { records, next: 0 };
			this.mWalks.push(walk);
			while (walk.next < records.length) {
				const { Func, Target, IsOnce } = records[walk.next++];
				if (IsOnce) this.removeAt(records, walk.next - 1);
				this.call(Func, Target, args);
			}
			this.mWalks.pop();
		}
	}

	get Listeners(): EventCallback[] {
		return [...this.mTargetMap.values()].flat().map((record) => record.Func);
	}

	get ListenerCount(): number {
		return this.Listeners.length;
	}

	private call(callback: EventCallback, target: unknown, args: unknown[]): void {
		try {
			callback.apply(target, args);
		} catch (error) {
			logFailure(`a listener of event <${this.EventKey}>`, error);
		}
	}

	/** Removes the listener. Corrects the positions of running deliveries, so that they do not skip the next listener. */
	private removeAt(records: BFW_ListenerHandler[], place: number): void {
		const [record] = records.splice(place, 1);
		this.mPool.Recycle(record);
		for (const walk of this.mWalks) {
			if (walk.records === records && place < walk.next) walk.next--;
		}
	}
}
