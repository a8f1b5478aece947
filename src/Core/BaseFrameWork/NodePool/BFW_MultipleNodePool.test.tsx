/*
 * Checks the pools from the first request for a node to clearing, with one prefab, "coin", whose
 * module counts its loads and can be made to fail. The pools load it through the headless engine,
 * so some tests wait for promises and one advances the frames itself. `counts` shows whether nodes
 * are in use or idle.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { BFW_MultipleNodePool } from "./BFW_MultipleNodePool";

let run: HeadlessRun;
let pools: BFW_MultipleNodePool;
let loads: number;
let isOffline: boolean;

beforeEach(() => {
	loads = 0;
	isOffline = false;
	const coin = async () => {
		loads++;
		if (isOffline) throw new Error("the player is offline");
		return { default: <node name="coin" /> };
	};
	run = new HeadlessRun({}, { art: [], code: {}, modules: { "/assets/resources/coin.prefab.tsx": coin } });
	pools = new BFW_MultipleNodePool();
	pools.OnInit();
});

const counts = () => {
	const pool = pools.GetNodePool("coin");
	return pool && { active: pool.ActiveList.length, idle: pool.InactiveList.length };
};

describe("a node", () => {
	test("is active in use and inactive in the pool; the node that came back first is reused first", async () => {
		// Only the first request needs `true`, because it creates the pool that the second one
		// uses.
		const [first, second] = [(await pools.Allot("coin", true)) as Node, (await pools.Allot("coin")) as Node];
		expect(pools.GetNodePrefabUrl(first)).toBe("coin");
		first.setParent(run.engine.scene.canvas);
		pools.Recycle(first);
		// Recycling the same node twice must not add it twice, otherwise two later requests could
		// get the same node. The count of 2 idle nodes below proves this.
		pools.Recycle(first);
		pools.Recycle(second);
		expect(first).toMatchObject({ active: false, parent: null });
		expect(counts()).toEqual({ active: 0, idle: 2 });
		expect(await pools.Allot("coin")).toBe(first);
		expect(first.active).toBe(true);
	});

	test("that was destroyed with its parent is not reused; a node that is not from the pool is refused", async () => {
		const coin = (await pools.Allot("coin", true)) as Node;
		coin.destroy();
		pools.Recycle(coin);
		expect((await pools.Allot("coin"))?.isValid).toBe(true);

		pools.Recycle(new Node("stranger"));
		pools.Recycle(null);
		// There is only one error: null is skipped silently, while the stranger has no pool key.
		expect(run.console.texts("error")).toEqual(["[BFW][NODE_POOL][ERROR]:对象池中无此对象： stranger"]);
	});
});

describe("a pool", () => {
	test("is created once for several requests at the same time; the last request gets its node first", async () => {
		const served: string[] = [];
		const ask = (name: string) => pools.Allot("coin", true).then((node) => served.push(`${name} ${node?.name}`));
		// The first call starts loading, and the other two add their callbacks to its waiting
		// list.
		const waiting = [ask("first"), ask("second"), ask("third")];
		expect(await pools.Allot("coin"), "the pool must not exist yet").toBeNull();
		await Promise.all(waiting);
		// The waiting callbacks are taken from the end of the list, which reverses the order.
		expect(served).toEqual(["third coin", "second coin", "first coin"]);
		expect(loads).toBe(1);
		expect(counts()).toEqual({ active: 3, idle: 0 });
	});

	test("whose prefab cannot be loaded: all requests return null, and the next request tries again", async () => {
		isOffline = true;
		// The callbacks also run after a failed load. Otherwise both requests would wait forever.
		expect(await Promise.all([pools.Allot("coin", true), pools.AllotMany("coin", 2, true)])).toEqual([null, null]);
		isOffline = false;
		expect(await pools.Allot("coin", true)).toBeInstanceOf(Node);
	});

	test("creates at most 100 nodes in one frame; a request for 250 nodes also creates 250 idle nodes", async () => {
		let nodes: Node[] | null = null;
		// The promise is not awaited here, because the lines below must first advance the frames
		// in which the nodes are created.
		pools.AllotMany("coin", 250, true).then((result) => {
			nodes = result;
		});
		await run.run(3 / 60);
		expect(nodes).toBeNull();
		await run.step();
		expect(nodes).toHaveLength(250);
		// The count of the request is also used as `preCount` for the new pool, so 250 idle nodes
		// come on top of the 250 returned, 500 in all.
		expect(counts()).toEqual({ active: 250, idle: 250 });
		pools.RecycleMany(nodes ?? []);
		expect(counts()).toEqual({ active: 0, idle: 500 });
		// With false, the nodes stay idle and none are handed out, so the list is empty.
		expect(await pools.GetNodePool("coin")?.AllotMany(400, false)).toEqual([]);
	});

	test("that was cleared: all its nodes are destroyed, and the next request creates the pool again", async () => {
		const coin = await pools.Allot("coin", true);
		pools.Clear();
		// The node was still in use, so clearing does not spare active nodes.
		expect(coin?.isValid).toBe(false);
		expect((await pools.Allot("coin", true))?.isValid).toBe(true);
	});
});
