import { logFailure } from "@/Engine/Log";
import type { BFW_SingleObjectPool } from "../ObjectPool/BFW_SingleObjectPool";
import type { BFW_ListenerHandler, EventCallback } from "./BFW_ListenerHandler";

/** Where a delivery stands in a target's list: the list may shrink or grow meanwhile. */
interface Walk {
	records: BFW_ListenerHandler[];
	next: number;
}

/** The listeners of one key: target after target in the order in which they first came, each with its callbacks in theirs. */
export class BFW_EventHandler {
	private readonly mTargetMap = new Map<unknown, BFW_ListenerHandler[]>();
	private readonly mWalks: Walk[] = [];

	constructor(
		readonly EventKey: string | number,
		private readonly mPool: BFW_SingleObjectPool<BFW_ListenerHandler>,
	) {}

	/** False when the same callback with the same target is there already. */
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

	/** The target keeps its place in the order even without a listener. */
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

	/** Who joins while the event is delivered is served too, unless his target has had its turn; who leaves is not. */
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

	/** Deliveries under way step back, so that they pass over nobody. */
	private removeAt(records: BFW_ListenerHandler[], place: number): void {
		const [record] = records.splice(place, 1);
		this.mPool.Recycle(record);
		for (const walk of this.mWalks) {
			if (walk.records === records && place < walk.next) walk.next--;
		}
	}
}
