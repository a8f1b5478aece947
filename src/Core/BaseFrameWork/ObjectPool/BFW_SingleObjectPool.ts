export interface PooledObject {
	/** Handed out. */
	OnAllot(): void;
	/** Given back. */
	OnRecycle(): void;
}

/** Hands out objects of one class and takes them back for the next time; it never destroys one. */
export class BFW_SingleObjectPool<T extends PooledObject> {
	readonly ActiveList: T[] = [];
	/** The one that came back first is handed out first. */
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

	/** An object that is not handed out is ignored. */
	Recycle(object: T): void {
		const place = this.ActiveList.indexOf(object);
		if (place >= 0) this.recycleAt(place);
	}

	/** They come back in the reverse of the order in which they were handed out. */
	RecycleMany(objects: readonly T[]): void {
		const returning = new Set(objects);
		for (let place = this.ActiveList.length - 1; place >= 0 && returning.size > 0; place--) {
			if (returning.delete(this.ActiveList[place])) this.recycleAt(place);
		}
	}

	RecycleAll(): void {
		while (this.ActiveList.length > 0) this.recycleAt(this.ActiveList.length - 1);
	}

	private recycleAt(place: number): void {
		const [object] = this.ActiveList.splice(place, 1);
		this.InactiveList.push(object);
		object.OnRecycle();
	}
}
