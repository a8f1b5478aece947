import type { MVVM_Watcher } from "./MVVM_Watcher";

/** Something that can change, with the watchers that have read it. */
export class MVVM_Dep {
	/** Watchers that are working out their value, the present one last. What is read meanwhile is theirs to watch. */
	private static readonly sTargetList: MVVM_Watcher[] = [];

	private readonly mWatcherList = new Set<MVVM_Watcher>();

	static get TargetWatch(): MVVM_Watcher | undefined {
		return MVVM_Dep.sTargetList.at(-1);
	}

	static PushWatcher(watcher: MVVM_Watcher): void {
		MVVM_Dep.sTargetList.push(watcher);
	}

	static PopWatcher(): void {
		MVVM_Dep.sTargetList.pop();
	}

	/** It has been read. */
	Depend(): void {
		const watcher = MVVM_Dep.TargetWatch;
		if (watcher) this.mWatcherList.add(watcher);
	}

	/** It has changed. */
	Notify(): void {
		for (const watcher of [...this.mWatcherList]) watcher.Update();
	}
}
