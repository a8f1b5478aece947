import { logFailure } from "@/Engine/Log";
import type { BFW_SingleObjectPool } from "../ObjectPool/BFW_SingleObjectPool";
import type { BFW_ListenerHandler, EventCallback } from "./BFW_ListenerHandler";

/** Running delivery of an event to the listeners of one target. */
interface Delivery {
	records: BFW_ListenerHandler[];
	/** Index of the next listener. Decreases when an earlier listener is removed. */
	next: number;
}

/** Listeners of one event. All listeners of one target are called before those of the next target. */
export class BFW_EventHandler {
	private readonly mTargetMap = new Map<unknown, BFW_ListenerHandler[]>();
	/** Running deliveries. There are several if a listener emits the same event again. */
	private readonly mDeliveries: Delivery[] = [];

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

	/** Removes the listener. Returns false if there is no such listener. */
	RemoveListener(callback: EventCallback, target: unknown): boolean {
		const records = this.mTargetMap.get(target) ?? [];
		const index = records.findIndex((record) => record.Func === callback);
		if (index < 0) return false;

		this.removeAt(records, index);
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

	/** Calls all listeners. Skips listeners that an earlier listener has removed. */
	TriggerListener(...args: unknown[]): void {
		for (const records of this.mTargetMap.values()) {
			const delivery: Delivery = { records, next: 0 };
			this.mDeliveries.push(delivery);
			while (delivery.next < records.length) {
				const { Func, Target, IsOnce } = records[delivery.next++];
				if (IsOnce) this.removeAt(records, delivery.next - 1);
				this.call(Func, Target, args);
			}
			this.mDeliveries.pop();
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

	/** Removes the listener. Also corrects the position of running deliveries, so that they skip no other listener. */
	private removeAt(records: BFW_ListenerHandler[], index: number): void {
		const [record] = records.splice(index, 1);
		this.mPool.Recycle(record);
		for (const delivery of this.mDeliveries) {
			if (delivery.records === records && index < delivery.next) delivery.next--;
		}
	}
}
