export interface PooledObject {
	/** Called when the pool hands the object out. */
	OnAllot(): void;
	/** Called when the pool takes the object back. */
	OnRecycle(): void;
}

/** Pool of objects of one class. Reuses the objects that were given back, and never destroys them. */
export class BFW_SingleObjectPool<T extends PooledObject> {
	readonly ActiveList: T[] = [];
	/** Idle objects. The object that has been idle longest is reused first. */
	readonly InactiveList: T[] = [];

	constructor(private readonly mClass: new () => T) {}

	Allot(): T {
		const object = this.InactiveList.shift() ?? new this.mClass();
		object.OnAllot();
		this.ActiveList.push(object);
		return object;
	}

	AllotMany(count: number): T[] {
		return Array.from({ length: count }, () => this.Allot());
	}

	/** Takes the object back. Ignores objects that are not in use. */
	Recycle(object: T): void {
		const index = this.ActiveList.indexOf(object);
		if (index >= 0) this.recycleAt(index);
	}

	/** Takes the objects back, beginning with the object that was handed out last. */
	RecycleMany(objects: readonly T[]): void {
		const returning = new Set(objects);
		for (let index = this.ActiveList.length - 1; index >= 0 && returning.size > 0; index--) {
			if (returning.delete(this.ActiveList[index])) this.recycleAt(index);
		}
	}

	RecycleAll(): void {
		while (this.ActiveList.length > 0) this.recycleAt(this.ActiveList.length - 1);
	}

	private recycleAt(index: number): void {
		const [object] = this.ActiveList.splice(index, 1);
		this.InactiveList.push(object);
		object.OnRecycle();
	}
}
