import type { Engine } from "@/Engine/Engine";
import { engine } from "@/Engine/Running";
import type { MVVM_Watcher } from "./MVVM_Watcher";

/** Callbacks that change each other's values would never come to rest: so often may a watcher run in one go. */
export const MOST_RUNS = 100;

/** Runs the watchers whose values have changed: once the present call chain is over, each once, in the order in which they were made. */
export class MVVM_Scheduler {
	private static readonly sQueue = new Set<MVVM_Watcher>();
	/** Whose timer is going to run the queue. An engine that was stopped never does. */
	private static sTriggering: Engine | null = null;

	static QueueWatcher(watcher: MVVM_Watcher): void {
		MVVM_Scheduler.sQueue.add(watcher);
		if (MVVM_Scheduler.sTriggering === engine) return;

		MVVM_Scheduler.sTriggering = engine;
		engine.timers.setTimeout(MVVM_Scheduler.RunSchedulerQueue);
	}

	/** Watchers that join meanwhile have their turn too. */
	private static RunSchedulerQueue(): void {
		const runs = new Map<MVVM_Watcher, number>();
		for (let watcher = takeFirst(MVVM_Scheduler.sQueue); watcher; watcher = takeFirst(MVVM_Scheduler.sQueue)) {
			const count = (runs.get(watcher) ?? 0) + 1;
			runs.set(watcher, count);
			if (count <= MOST_RUNS) watcher.Run();
			else watcher.ReportCircle();
		}
		MVVM_Scheduler.sTriggering = null;
	}
}

function takeFirst(queue: Set<MVVM_Watcher>): MVVM_Watcher | undefined {
	let first: MVVM_Watcher | undefined;
	for (const watcher of queue) if (!first || watcher.Id < first.Id) first = watcher;
	if (first) queue.delete(first);
	return first;
}
