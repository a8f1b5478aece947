import { MVVM_ArrayHijack } from "./MVVM_ArrayHijack";
import { MVVM_Dep } from "./MVVM_Dep";
import { MVVM_Util } from "./MVVM_Util";

/**
 * Makes a record or a list observable where it stands, with all that it holds, class instances and rows of tables too.
 * Whoever reads or writes it goes on as before, and its JSON text stays the same.
 */
export class MVVM_Observer {
	/** Changes when fields are added or removed, and with every operation that changes a list. */
	readonly Dep = new MVVM_Dep();

	/** The observer of a record or a list; none for other values, and for what cannot take new members. */
	static Observer(value: unknown): MVVM_Observer | undefined {
		const present = MVVM_Util.GetObserver(value);
		if (present || typeof value !== "object" || value === null || !Object.isExtensible(value)) return present;

		const observer = new MVVM_Observer();
		// First of all, since the fields may lead back here.
		MVVM_Util.SetObserver(value, observer);
		if (Array.isArray(value)) {
			MVVM_ArrayHijack.Hijack(value);
			MVVM_Observer.ObserverArray(value);
		} else {
			MVVM_Observer.WalkProperties(value);
		}
		return observer;
	}

	/** A field that reads or writes through functions of its own goes on doing so. */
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

	/** Called by the list's own operations. */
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

	/** Who reads a list also watches for fields that come and go in its records. */
	private static DependArray(list: unknown[]): void {
		for (const item of list) {
			MVVM_Util.GetObserver(item)?.Dep.Depend();
			if (Array.isArray(item)) MVVM_Observer.DependArray(item);
		}
	}
}
