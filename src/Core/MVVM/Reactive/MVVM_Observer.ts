import { MVVM_ArrayHijack } from "./MVVM_ArrayHijack";
import { MVVM_Dep } from "./MVVM_Dep";
import { MVVM_Util } from "./MVVM_Util";

/** Makes objects and lists observable, with all objects inside them. Changes the objects themselves. */
export class MVVM_Observer {
	/** Notifies watchers about new and removed fields of an object, and about changes of a list. */
	readonly Dep = new MVVM_Dep();

	/**
	 * Returns the observer of an object or a list, and creates it if needed. Returns undefined if the value cannot be
	 * observed, such as a number.
	 */
	static Observer(value: unknown): MVVM_Observer | undefined {
		const present = MVVM_Util.GetObserver(value);
		if (present || typeof value !== "object" || value === null || !Object.isExtensible(value)) return present;

		const observer = new MVVM_Observer();
		// Must come first. Otherwise an object that contains itself would cause an endless recursion.
		MVVM_Util.SetObserver(value, observer);
		if (Array.isArray(value)) {
			MVVM_ArrayHijack.Hijack(value);
			MVVM_Observer.ObserverArray(value);
		} else {
			MVVM_Observer.WalkProperties(value);
		}
		return observer;
	}

	/** Makes the field observable. An existing getter or setter of the field is still called. */
	static DefineReactiveProperty(record: object, key: string | number): void {
		const { configurable, get, set, value } = Object.getOwnPropertyDescriptor(record, key) ?? {};
		if (!configurable) return;

		const dep = new MVVM_Dep();
		let stored = value;
		let child = MVVM_Observer.Observer(stored);
		const read = () => (get ? get.call(record) : stored);
		Object.defineProperty(record, key, {
			enumerable: true,
			configurable: true,
			get() {
				const value = read();
				if (!MVVM_Dep.TargetWatch) return value;

				dep.Depend();
				child?.Dep.Depend();
				if (Array.isArray(value)) MVVM_Observer.DependArray(value);
				return value;
			},
			set(next: unknown) {
				if (next === read() || (get && !set)) return;

				if (set) set.call(record, next);
				else stored = next;
				child = MVVM_Observer.Observer(next);
				dep.Notify();
			},
		});
	}

	/** Observes the added items and notifies the watchers. Called by functions such as `push`. */
	ListChanged(added: unknown[]): void {
		MVVM_Observer.ObserverArray(added);
		this.Dep.Notify();
	}

	private static ObserverArray(list: unknown[]): void {
		for (const item of list) MVVM_Observer.Observer(item);
	}

	private static WalkProperties(record: object): void {
		for (const key of Object.keys(record)) MVVM_Observer.DefineReactiveProperty(record, key);
	}

	/** Makes the current watcher also watch the list's items. Otherwise the watcher would miss new fields of an item. */
	private static DependArray(list: unknown[]): void {
		for (const item of list) {
			MVVM_Util.GetObserver(item)?.Dep.Depend();
			if (Array.isArray(item)) MVVM_Observer.DependArray(item);
		}
	}
}
