import { clone } from "@/Engine/Prefab/clone";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";

/** Nodes of one prefab: handed out active, taken back idle, and cloned when there are too few. */
export class BFW_SingleNodePool {
	/** The most clones in one frame. */
	readonly mCreateCountLimit = 100;
	readonly ActiveList: Node[] = [];
	/** Inactive and without a parent. The one that came back first is handed out first. */
	readonly InactiveList: Node[] = [];

	/** The origin is what all others are cloned from; it is never handed out. */
	constructor(private readonly mOriginPoolItem: Node) {}

	/** The caller gives the node its parent. */
	Allot(): Node {
		const node = this.InactiveList.shift() ?? this.CreatePoolItem();
		node.active = true;
		this.ActiveList.push(node);
		return node;
	}

	/** With `activate` so many active nodes; otherwise it fills up to so many idle ones and gives those that it made. */
	async AllotMany(count: number, activate: boolean): Promise<Node[]> {
		const reuse = Math.min(count, this.InactiveList.length);
		const reused = Array.from({ length: activate ? reuse : 0 }, () => this.Allot());
		const created = await this.CreatorManyPoolItem(count - reuse);
		for (const node of created) node.active = activate;
		(activate ? this.ActiveList : this.InactiveList).push(...created);
		return [...reused, ...created];
	}

	/** A node that is not handed out is ignored. */
	Recycle(node: Node): void {
		const place = this.ActiveList.indexOf(node);
		if (place >= 0) this.recycleAt(place);
	}

	/** They come back in the reverse of the order in which they were handed out. */
	RecycleMany(nodes: readonly Node[]): void {
		const returning = new Set(nodes);
		for (let place = this.ActiveList.length - 1; place >= 0 && returning.size > 0; place--) {
			if (returning.delete(this.ActiveList[place])) this.recycleAt(place);
		}
	}

	RecycleAll(): void {
		while (this.ActiveList.length > 0) this.recycleAt(this.ActiveList.length - 1);
	}

	/** Destroys every node, those in use too. */
	Clear(): void {
		for (const node of [...this.ActiveList, ...this.InactiveList, this.mOriginPoolItem]) node.destroy();
		this.ActiveList.length = 0;
		this.InactiveList.length = 0;
	}

	HasInactivePoolItem(): boolean {
		return this.InactiveList.length > 0;
	}

	CreatePoolItem(): Node {
		const node = clone(this.mOriginPoolItem);
		node.active = false;
		return node;
	}

	/** In batches, one a frame, so that hundreds of nodes don't hold up the game. */
	async CreatorManyPoolItem(count: number): Promise<Node[]> {
		const nodes: Node[] = [];
		while (nodes.length < count) {
			const batch = Math.min(this.mCreateCountLimit, count - nodes.length);
			for (let i = 0; i < batch; i++) nodes.push(this.CreatePoolItem());
			await this.Wait();
		}
		return nodes;
	}

	Wait(): Promise<void> {
		return engine.waits.nextFrame();
	}

	private recycleAt(place: number): void {
		const [node] = this.ActiveList.splice(place, 1);
		// Whoever held it may have destroyed it together with its parent.
		if (!node.isValid) return;

		this.InactiveList.push(node);
		node.active = false;
		node.detach();
	}
}
