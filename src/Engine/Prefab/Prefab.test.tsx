/*
 * Tests the way from a prefab's tags to real nodes, and how bundles load and release assets. The
 * small components and the tag tree `WINDOW` are the input; `load` offers a plan to a headless run
 * as "resources/Windows/WinGauge" and returns the loaded prefab, which tests then instantiate or
 * clone. The variable `run` is shared: `beforeEach` sets a fresh one and `load` replaces it, so a
 * test must read the engine or console after its call of `load`.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { SkeletonPlayer } from "../Animation/SkeletonPlayer";
import type { Content } from "../Assets/Content";
import { JsonAsset } from "../Assets/JsonAsset";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { clone } from "./clone";
import { Prefab } from "./Prefab";
import { asset, partsOf, ref } from "./references";
import { stored } from "./stored";
import { binds, ViewBinding } from "./ViewBinding";

class Fill extends Component {
	@stored ratio = 0;
}

class Look {
	constructor(public names: string[]) {}
}

class Gauge extends Component {
	/**
	 * Makes `build` add a Fill to the gauge's own node when the tags of that node contain none.
	 */
	static needs = [Fill];
	@stored fill: Fill | null = null;
	@stored look: Look | null = null;
	@stored data: JsonAsset | null = null;
	/**
	 * Not marked as stored, so a tag that sets it is an error and a clone starts again at 0.
	 */
	unstored = 0;
}

class Scale extends Component {
	/**
	 * Has no initial value, so a part that no tag supplies stays undefined and `checkParts`
	 * reports it. `pointer` starts as null and may therefore be left out.
	 */
	@stored left!: Fill;
	@stored right!: Fill;
	@stored pointer: Node | null = null;
}

/**
 * Must equal the bundle name plus the prefab's path, because `build` looks up the binding by this
 * text.
 */
@binds("resources/Windows/WinGauge")
class WinGaugeBehavior extends ViewBinding {
	/**
	 * Field names join a kind and the node's name. `Auto_inner` loses its prefix and gives
	 * `Node_inner`; a SkeletonPlayer gives `Skeleton_bar`.
	 */
	Node_bar!: Node;
	Gauge_bar!: Gauge;
	Skeleton_bar!: SkeletonPlayer;
	Node_inner!: Node;
}

const fill = ref(Fill);
const scale = partsOf(Scale);
/**
 * The gauge refers to a Fill whose tag comes later, on a child node. This works only because
 * `build` sets component fields after it has created the whole tree.
 */
const WINDOW = (
	<node name="WinGauge">
		<node name="bar" bind width={80} scale={2}>
			<Gauge fill={fill} look={new Look(["a", "b"])} data={asset(JsonAsset, "levels", "jsons")} />
			<SkeletonPlayer />
			<node name="Auto_inner" bind>
				<Fill ref={fill} ratio={0.5} />
			</node>
		</node>
	</node>
);

function contentWith(plans: Record<string, unknown>): Content {
	// The key "Windows/WinGauge" becomes "/assets/resources/Windows/WinGauge.prefab.tsx", the file
	// of a prefab in the bundle "resources".
	const modules = Object.entries(plans).map(([path, plan]) => [
		`/assets/resources/${path}.prefab.tsx`,
		async () => ({ default: plan }),
	]);
	return {
		art: [],
		code: {},
		modules: { ...Object.fromEntries(modules), "/assets/jsons/levels.json": async () => ({ default: { top: 3 } }) },
	};
}

async function load(plan: unknown): Promise<Prefab> {
	run = new HeadlessRun({}, contentWith({ "Windows/WinGauge": plan }));
	const { asset: prefab, error } =
		(await run.engine.assets.bundle("resources")?.load("Windows/WinGauge", Prefab)) ?? {};
	// Throws the load error itself, so that a failing test shows the real cause.
	if (!prefab) throw error;
	return prefab;
}

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

describe("a prefab", () => {
	test("builds independent node trees with their values, assets and bindings", async () => {
		const prefab = await load(WINDOW);
		const [first, second] = [prefab.instantiate(), prefab.instantiate()];
		const { Node_bar, Gauge_bar, Skeleton_bar, Node_inner } = first.getComponent(WinGaugeBehavior) as WinGaugeBehavior;

		expect(Node_bar).toMatchObject({ name: "bar", width: 80, scaleX: 2, scaleY: 2 });
		// The gauge's own node also has a Fill, added through `needs`. The reference must still
		// lead to the one on the inner node.
		expect(Gauge_bar.fill).toBe(Node_inner.getComponent(Fill));
		expect(Gauge_bar.fill?.ratio).toBe(0.5);
		expect(Skeleton_bar).toBe(Node_bar.getComponent(SkeletonPlayer));
		expect(Gauge_bar.data?.json).toEqual({ top: 3 });
		expect(Node_bar.getComponent(Fill), "a component that the gauge needs is added").not.toBeNull();

		const other = second.getComponentInChildren(Gauge);
		expect(other?.look).toEqual(Gauge_bar.look);
		expect(other?.look).toBeInstanceOf(Look);
		// Both trees come from one plan. Without a copy of `look`, a change to the names in one
		// tree would show up in the other.
		expect(other?.look?.names).not.toBe(Gauge_bar.look?.names);
	});

	test("sets all parts of a component through the names of its fields", async () => {
		const prefab = await load(
			<node>
				<Scale parts={scale} />
				<node name="left">
					<Fill ref={scale.left} />
				</node>
				<node name="right">
					<Fill ref={scale.right} />
				</node>
			</node>,
		);
		// `pointer` has no tag here and keeps its null, which does not count as a missing part.
		const { left, right, pointer } = prefab.instantiate().getComponent(Scale) as Scale;
		expect([left.node.name, right.node.name, pointer]).toEqual(["left", "right", null]);
	});

	test.each([
		{
			why: 'has no part "right"',
			plan: (
				<node>
					<Scale parts={partsOf(Scale)} left={fill} />
					<Fill ref={fill} />
				</node>
			),
		},
		{
			why: "no tag has the reference",
			plan: (
				<node>
					<Gauge fill={ref(Fill)} />
				</node>
			),
		},
		{
			why: "two tags have the same reference",
			plan: (
				<node>
					<Fill ref={fill} />
					<Fill ref={fill} />
				</node>
			),
		},
		{
			why: 'no stored field "unstored"',
			plan: (
				<node>
					<Gauge unstored={1} />
				</node>
			),
		},
	])("throws an error with the name of the prefab: $why", async ({ why, plan }) => {
		// Loading succeeds for each of these plans, because it only searches them for assets.
		// References and field names are checked in `instantiate`.
		const prefab = await load(plan);
		expect(() => prefab.instantiate()).toThrow(why);
		// Builds a second time: each build starts with new maps, so the same error comes back
		// after a failed attempt.
		expect(() => prefab.instantiate()).toThrow("resources/Windows/WinGauge");
	});

	test("is built without an asset that cannot be loaded, and the log names the prefab and the asset", async () => {
		const prefab = await load(
			<node>
				<Gauge data={asset(JsonAsset, "nowhere", "jsons")} />
			</node>,
		);
		expect(prefab.instantiate().getComponent(Gauge)?.data).toBeNull();
		// Compares the whole list, so any further error in the log fails the test too.
		expect(run.console.texts("error")).toEqual([
			'[Engine] "resources/Windows/WinGauge" cannot load an asset that it uses: bundle "jsons" has no JsonAsset at "nowhere"',
		]);
	});
});

test("a clone refers to its own nodes, has the current values and no listeners", async () => {
	const original = (await load(WINDOW)).instantiate();
	const bar = original.getComponent(WinGaugeBehavior) as WinGaugeBehavior;
	// These changes are made after the build, so a clone made from the plan instead of the current
	// nodes would fail: `x` must be 7 and `ratio` 0.75, not 0.5.
	bar.Node_bar.x = 7;
	(bar.Gauge_bar.fill as Fill).ratio = 0.75;
	bar.Gauge_bar.unstored = 9;
	bar.Node_bar.on("scale-changed", () => {});
	// Puts an own property over the node's method. The clone must not take it over.
	bar.Node_bar.dispatch = () => {};

	const copy = clone(original).getComponent(WinGaugeBehavior) as WinGaugeBehavior;
	expect(copy.Node_bar).not.toBe(bar.Node_bar);
	expect(copy.Node_bar.x).toBe(7);
	expect(copy.Gauge_bar.fill).toBe(copy.Node_bar.find("Auto_inner")?.getComponent(Fill));
	expect(copy.Gauge_bar).toMatchObject({ unstored: 0, fill: { ratio: 0.75 } });
	expect(copy.Node_bar.hasListener("scale-changed")).toBe(false);
	expect(copy.Node_bar.dispatch).not.toBe(bar.Node_bar.dispatch);
});

describe("a bundle", () => {
	test("loads an asset once and returns the same object until the asset is released", async () => {
		await load(WINDOW);
		const { assets } = run.engine;
		const jsons = await assets.loadBundle("jsons");
		assets.release((await jsons.load("levels")).asset as JsonAsset);
		// Both loads start before either has finished, one with a type and one without, and must
		// still share one object.
		const [first, second] = await Promise.all([jsons.load("levels"), jsons.load("levels", JsonAsset)]);
		expect(first.asset).toBe(second.asset);

		jsons.release("levels");
		jsons.release("levels");
		expect((await jsons.load("levels")).asset).not.toBe(first.asset);
	});

	test("loads all its files, even if one of them fails", async () => {
		const broken = vi.fn(() => Promise.reject(new Error("no network")));
		const prices = vi.fn(async () => ({ default: [5] }));
		const modules = { "/assets/jsons/broken.json": broken, "/assets/jsons/prices.json": prices };
		// Would throw here if the broken file made the whole bundle fail.
		await new HeadlessRun({}, { art: [], code: {}, modules }).engine.assets.loadBundle("jsons");
		expect([broken, prices].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
	});

	test("returns an error that names the missing asset or bundle", async () => {
		await load(<node />);
		const resources = run.engine.assets.bundle("resources");
		const { asset: none, error } = (await resources?.load("Windows/WinNone", Prefab)) ?? {};
		expect(none).toBeNull();
		expect(error?.message).toBe('bundle "resources" has no Prefab at "Windows/WinNone"');

		// Here the file exists but its import rejects, which gives a different message from a path
		// that has no file.
		run = new HeadlessRun(
			{},
			{
				art: [],
				code: {},
				modules: { "/assets/resources/broken.json": async () => Promise.reject(new Error("no network")) },
			},
		);
		const broken = await run.engine.assets.bundle("resources")?.load("broken");
		expect(broken?.error?.message).toContain('JsonAsset "resources/broken" cannot be loaded: no network');
		// An unknown bundle rejects, whereas a failed `load` resolves with an `error`.
		await expect(run.engine.assets.loadBundle("nowhere")).rejects.toThrow('there is no bundle "nowhere"');
	});
});
