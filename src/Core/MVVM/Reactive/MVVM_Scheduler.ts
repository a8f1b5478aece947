import type { Engine } from "@/Engine/Engine";
import { engine } from "@/Engine/Running";
import type { MVVM_Watcher } from "./MVVM_Watcher";

/**
 * Maximum number of runs of the same watcher after one change. Without this limit, callbacks that change each other's
 * values could run without end.
 */
export const MAX_RUNS = 100;

/** Runs the waiting watchers after the current code has finished. Several changes then cause only one run. */
export class MVVM_Scheduler {
	private static readonly sQueue = new Set<MVVM_Watcher>();
	/** Engine whose timer will run the queue. Null if no timer is set. A new engine needs a new timer. */
	private static sTriggering: Engine | null = null;

	static QueueWatcher(watcher: MVVM_Watcher): void {
		MVVM_Scheduler.sQueue.add(watcher);
		if (MVVM_Scheduler.sTriggering === engine) return;

		MVVM_Scheduler.sTriggering = engine;
		engine.timers.setTimeout(MVVM_Scheduler.RunSchedulerQueue);
	}

	/** Runs the watchers in the queue, including watchers that are added during the run. */
	private static RunSchedulerQueue(): void {
		const runs = new Map<MVVM_Watcher, number>();
		for (let watcher = takeFirst(MVVM_Scheduler.sQueue); watcher; watcher = takeFirst(MVVM_Scheduler.sQueue)) {
			const count = (runs.get(watcher) ?? 0) + 1;
			runs.set(watcher, count);
			if (count <= MAX_RUNS) watcher.Run();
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
