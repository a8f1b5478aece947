import { clone } from "@/Engine/Prefab/clone";
import { engine } from "@/Engine/Running";
import type { Node } from "@/Engine/Scene/Node";

/** Pool of nodes with the same prefab. Nodes in use are active, idle nodes are inactive. */
export class BFW_SingleNodePool {
	/** Maximum number of nodes that one call of `CreatorManyPoolItem` creates in a frame. */
	readonly mCreateCountLimit = 100;
	readonly ActiveList: Node[] = [];
	/** Idle nodes. They have no parent. The node that has been idle longest is reused first. */
	readonly InactiveList: Node[] = [];

	/** Every node of the pool is a clone of `mOriginPoolItem`. That node itself is never handed out. */
	constructor(private readonly mOriginPoolItem: Node) {}

	/** Returns an active node without a parent. The caller must set the parent. */
	Allot(): Node {
		const node = this.InactiveList.shift() ?? this.CreatePoolItem();
		node.active = true;
		this.ActiveList.push(node);
		return node;
	}

	/** Returns `count` active nodes. If `activate` is false, fills the pool up to `count` idle nodes instead. */
	async AllotMany(count: number, activate: boolean): Promise<Node[]> {
		const reuse = Math.min(count, this.InactiveList.length);
		const reused = Array.from({ length: activate ? reuse : 0 }, () => this.Allot());
		const created = await this.CreatorManyPoolItem(count - reuse);
		for (const node of created) node.active = activate;
		(activate ? this.ActiveList : this.InactiveList).push(...created);
		return [...reused, ...created];
	}

	/** Takes the node back. Ignores nodes that are not in use. */
	Recycle(node: Node): void {
		const index = this.ActiveList.indexOf(node);
		if (index >= 0) this.recycleAt(index);
	}

	/** Takes the nodes back, beginning with the node that was handed out last. */
	RecycleMany(nodes: readonly Node[]): void {
		const returning = new Set(nodes);
		for (let index = this.ActiveList.length - 1; index >= 0 && returning.size > 0; index--) {
			if (returning.delete(this.ActiveList[index])) this.recycleAt(index);
		}
	}

	RecycleAll(): void {
		while (this.ActiveList.length > 0) this.recycleAt(this.ActiveList.length - 1);
	}

	/** Destroys all nodes, including nodes in use. */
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

	/** Creates `count` nodes. Spreads large numbers over several frames, so that the game does not freeze. */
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

	private recycleAt(index: number): void {
		const [node] = this.ActiveList.splice(index, 1);
		// The node may have been destroyed together with its parent.
		if (!node.isValid) return;

		this.InactiveList.push(node);
		node.active = false;
		node.detach();
	}
}
