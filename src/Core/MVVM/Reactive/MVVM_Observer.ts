import { MVVM_ArrayHijack } from "./MVVM_ArrayHijack";
import { MVVM_Dep } from "./MVVM_Dep";
import { MVVM_Util } from "./MVVM_Util";

/**
 * Makes an object or a list observable, including the objects inside it. The object itself is changed, not copied.
 * Other code can use it as before, and its JSON text stays the same.
 */
export class MVVM_Observer {
	/**
	 * Notifies watchers when `MVVM.Set` or `MVVM.Del` adds or removes a field, and when a function such as `push` changes
	 * the list.
	 */
	readonly Dep = new MVVM_Dep();

	/**
	 * Returns the observer of an object or a list, and creates it if needed.
	 * Returns undefined for other values, and for objects that cannot get new fields, such as frozen objects.
	 */
	static Observer(value: unknown): MVVM_Observer | undefined {
		const present = MVVM_Util.GetObserver(value);
		if (present || typeof value !== "object" || value === null || !Object.isExtensible(value)) return present;

		const observer = new MVVM_Observer();
		// Set before the fields are visited. Otherwise an object that contains itself would cause an endless recursion.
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

	/** Observes the added items and notifies the watchers. Called by functions such as `push` on an observed list. */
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

	/**
	 * Makes `TargetWatch` also watch the items of the list. Otherwise `TargetWatch` would not be notified when an item
	 * gets or loses a field.
	 */
	private static DependArray(list: unknown[]): void {
		for (const item of list) {
			MVVM_Util.GetObserver(item)?.Dep.Depend();
			if (Array.isArray(item)) MVVM_Observer.DependArray(item);
		}
	}
}
