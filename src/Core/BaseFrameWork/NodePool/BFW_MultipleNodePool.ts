import { logFailure } from "@/Engine/Log";
import { Prefab } from "@/Engine/Prefab/Prefab";
import type { Node } from "@/Engine/Scene/Node";
import { BFW_Config } from "../Config/BFW_Config";
import { BFW_Debug } from "../Debug/BFW_Debug";
import { BFW_Load } from "../Load/BFW_Load";
import { BFW_SingleNodePool } from "./BFW_SingleNodePool";

/** Node with the key of its pool. */
type PooledNode = Node & { __POOL_KEY__?: string };

/** Holds one pool of nodes for each prefab. The key of a pool is the path of its prefab. */
export class BFW_MultipleNodePool {
	@BFW_Debug.CreateDebug(BFW_Config.Debug.NodePoolConfig)
	static Debug: BFW_Debug;

	private mLoad: BFW_Load | null = null;
	private mNodePoolDic = new Map<string, BFW_SingleNodePool>();
	/** Callbacks of the waiting `SetOriginPrefab` calls, by the key of the pool. */
	private readonly mLoadOriginNodeCb = new Map<string, (() => void)[]>();

	OnInit(): void {
		this.mLoad = new BFW_Load();
		this.mLoad.OnInit();
		this.mNodePoolDic = new Map();
	}

	OnDispose(): void {
		this.Clear();
		this.mLoad?.OnDispose();
		this.mLoad = null;
	}

	/** Creates the pool, then adds `preCount` idle nodes. The returned promise does not wait for these nodes. */
	SetOriginPrefab(key: string, preCount = 0): Promise<void> {
		if (this.ExistPool(key)) {
			BFW_MultipleNodePool.Debug.Error(`重复添加初始节点<${key}>`);
			return Promise.resolve();
		}
		return new Promise((resolve) => {
			const onPoolCreated = () => {
				this.GetNodePool(key)?.AllotMany(preCount, false);
				resolve();
			};
			const callbacks = this.mLoadOriginNodeCb.get(key);
			if (callbacks) callbacks.push(onPoolCreated);
			else this.createPool(key, [onPoolCreated]);
		});
	}

	/** Loads the prefab and creates its pool. Creates no pool if the prefab cannot be loaded. */
	async InitNodePool(key: string): Promise<void> {
		const origin = await this.LoadOriginNode(key);
		if (!origin) return;

		this.mNodePoolDic.set(key, new BFW_SingleNodePool(origin));
		BFW_MultipleNodePool.Debug.Log(`对象池新增：${key}`);
	}

	async LoadOriginNode(key: string): Promise<Node | null> {
		if (!this.mLoad) {
			BFW_MultipleNodePool.Debug.Error("未设置 资源加载实例");
			return null;
		}
		const { NodePoolBundleName, NodePoolUrl } = BFW_Config.NodePoolConfig;
		const prefab = await this.mLoad.AsyncLoadAsset(NodePoolBundleName, NodePoolUrl + key, Prefab);
		return prefab?.instantiate() ?? null;
	}

	/**
	 * Returns an active node without a parent. Returns null if there is no pool. If `createIfMissing` is true, tries to
	 * create a missing pool first.
	 */
	async Allot(key: string, createIfMissing = false): Promise<Node | null> {
		const pool = await this.findOrCreatePool(key, createIfMissing, 0);
		if (!pool) return null;

		const node = pool.Allot();
		this.SetNodePrefabUrl(node, key);
		this.DebugCurPoolItemDic(key);
		return node;
	}

	/** Returns `count` active nodes. Returns null if there is no pool. */
	async AllotMany(key: string, count: number, createIfMissing = false): Promise<Node[] | null> {
		const pool = await this.findOrCreatePool(key, createIfMissing, count);
		if (!pool) return null;

		const nodes = await pool.AllotMany(count, true);
		for (const node of nodes) this.SetNodePrefabUrl(node, key);
		this.DebugCurPoolItemDic(key);
		return nodes;
	}

	Recycle(node: Node | null | undefined): void {
		if (!node || !this.ExistPoolItem(node)) return;

		this.GetNodePool(node)?.Recycle(node);
		this.DebugCurPoolItemDic();
	}

	RecycleMany(nodes: readonly Node[]): void {
		for (const pool of new Set(nodes.map((node) => this.GetNodePool(node)))) {
			pool?.RecycleMany(nodes.filter((node) => this.GetNodePool(node) === pool));
		}
		this.DebugCurPoolItemDic();
	}

	/** Takes back all nodes of the pool. Takes back the nodes of all pools if the key is empty. */
	RecycleAll(key = ""): void {
		if (!this.IsRecycleAllPool(key) && !this.ExistPool(key)) {
			BFW_MultipleNodePool.Debug.Warn(`无此对象池： ${key}`);
			return;
		}
		for (const [, pool] of this.poolsOf(key)) pool.RecycleAll();
		this.DebugCurPoolItemDic();
	}

	/** Destroys all pools and all their nodes, including nodes in use. */
	Clear(): void {
		for (const pool of this.mNodePoolDic.values()) pool.Clear();
		this.mNodePoolDic.clear();
	}

	SetNodePrefabUrl(node: Node, key: string): string {
		(node as PooledNode).__POOL_KEY__ = key;
		return key;
	}

	GetNodePrefabUrl(node: Node): string {
		return (node as PooledNode).__POOL_KEY__ ?? "";
	}

	GetNodePool(keyOrNode: string | Node): BFW_SingleNodePool | undefined {
		return this.mNodePoolDic.get(typeof keyOrNode === "string" ? keyOrNode : this.GetNodePrefabUrl(keyOrNode));
	}

	ExistPool(key: string): boolean {
		return this.mNodePoolDic.has(key);
	}

	ExistPoolItem(node: Node): boolean {
		const exists = this.ExistPool(this.GetNodePrefabUrl(node));
		if (!exists) BFW_MultipleNodePool.Debug.Error(`对象池中无此对象： ${node.path}`);
		return exists;
	}

	IsRecycleAllPool(key?: string): boolean {
		return !key;
	}

	/**
	 * Logs how many nodes of the pool are active and inactive. Logs all pools if the key is empty. Does nothing while
	 * `Debug` is closed.
	 */
	DebugCurPoolItemDic(key = ""): void {
		if (!BFW_MultipleNodePool.Debug.IsOpen) return;

		for (const [name, { InactiveList, ActiveList }] of this.poolsOf(key)) {
			const counts = [`未激活数量:${InactiveList.length}`, `激活数量:${ActiveList.length}`];
			BFW_MultipleNodePool.Debug.Warn(`对象池:${name}`, ...counts);
		}
	}

	private async createPool(key: string, callbacks: (() => void)[]): Promise<void> {
		this.mLoadOriginNodeCb.set(key, callbacks);
		try {
			await this.InitNodePool(key);
		} catch (error) {
			logFailure(`creating the node pool "${key}"`, error);
		}
		this.mLoadOriginNodeCb.delete(key);
		while (callbacks.length > 0) callbacks.pop()?.();
	}

	private async findOrCreatePool(
		key: string,
		createIfMissing: boolean,
		preCount: number,
	): Promise<BFW_SingleNodePool | null> {
		if (!this.ExistPool(key)) {
			if (!createIfMissing) {
				BFW_MultipleNodePool.Debug.Warn(`分配对象时，无找到对象池<${key}>,并且没有在分配时设置初始化对象池`);
				return null;
			}
			await this.SetOriginPrefab(key, preCount);
		}
		return this.GetNodePool(key) ?? null;
	}

	private poolsOf(key: string): [string, BFW_SingleNodePool][] {
		return [...this.mNodePoolDic].filter(([name]) => this.IsRecycleAllPool(key) || name === key);
	}
}
