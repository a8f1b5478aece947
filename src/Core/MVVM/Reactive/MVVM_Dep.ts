import type { MVVM_Watcher } from "./MVVM_Watcher";

/** Remembers which watchers have read a value, and notifies them when the value changes. */
export class MVVM_Dep {
	/** Watchers that are reading their values now. `TargetWatch` is the last watcher in this list. */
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

	/** Adds `TargetWatch` to the watchers of this value. Called when the value is read. */
	Depend(): void {
		const watcher = MVVM_Dep.TargetWatch;
		if (watcher) this.mWatcherList.add(watcher);
	}

	/** Notifies the watchers. Called when the value has changed. */
	Notify(): void {
		for (const watcher of [...this.mWatcherList]) watcher.Update();
	}
}
