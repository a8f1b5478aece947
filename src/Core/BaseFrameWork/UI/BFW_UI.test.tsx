/*
 * Tests how `BFW_UI` opens, closes, masks and hides windows, in an engine without a screen. Each
 * test starts with a new UI and three window types that share one prefab. Hooks and listeners
 * write to `calls`, and prefab loads to `loads`, so a test can compare the exact order of events.
 * Animations advance only while a test runs frames: 0.5 seconds complete a fade, and shorter runs
 * stop in the middle of it.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { binds } from "@/Engine/Prefab/ViewBinding";
import { Node } from "@/Engine/Scene/Node";
import { BFW_UI } from "./BFW_UI";
import { EnumMaskType, EnumWindowLayerType, EnumWindowRelationType, WindowOpenParam } from "./Define_UI";
import { BFW_Window } from "./Window/BFW_Window";
import { BFW_WindowBehavior } from "./Window/BFW_WindowBehavior";
import { WindowCommonAction } from "./Window/WindowCommonAction";

const { eFirstUI, eSecondUI, ePopup } = EnumWindowLayerType;
const HOOKS = [
	"OnLoad",
	"OnOpen",
	"OnAfterOpenAction",
	"OnRegisterEvent",
	"OnUnregisterEvent",
	"OnBeforeCloseAction",
	"OnClose",
] as const;

@binds("resources/Windows/WinKiosk")
class WinKioskBehavior extends BFW_WindowBehavior {
	/**
	 * Filled from the node "goods", which has the `bind` mark in `fadingWindow`.
	 */
	Node_goods!: Node;
}

/** Window that records the calls of its `HOOKS`, with their data, in `calls`. */
abstract class TestWindow extends BFW_Window<WinKioskBehavior> {
	constructor(key: string, layer: EnumWindowLayerType, mask = EnumMaskType.eShare) {
		super();
		this.mKey = key;
		this.mLayerType = layer;
		this.mMaskType = mask;
		// The hooks become properties of the instance, so a test can replace a single hook of one
		// window without changing the others.
		for (const hook of HOOKS) {
			this[hook] = (data?: unknown) => {
				// Missing data is left out of the text: `OnOpen` with 5 gives "WinKiosk OnOpen 5",
				// and `OnLoad` without data gives "WinKiosk OnLoad".
				calls.push([key, hook, data].filter((part) => part !== undefined).join(" "));
			};
		}
	}
}

class WinKiosk extends TestWindow {
	constructor() {
		super("WinKiosk", eFirstUI);
	}
}

class WinBasket extends TestWindow {
	constructor() {
		super("WinBasket", eSecondUI);
	}
}

/**
 * Shares its layer with `WinBasket` but brings its own mask, so the mask of the layer is off while
 * this window is on top.
 */
class WinSign extends TestWindow {
	constructor() {
		super("WinSign", eSecondUI, EnumMaskType.eSelf);
	}
}

const fadingWindow = (
	<node name="a window">
		<WindowCommonAction />
		<node name="goods" bind />
	</node>
);

let run: HeadlessRun;
let ui: BFW_UI;
let calls: string[];
let loads: string[];
let missing: Set<string>;

beforeEach(() => {
	calls = [];
	loads = [];
	missing = new Set();
	const prefab = (name: string) => [
		`/assets/resources/Windows/${name}.prefab.tsx`,
		async () => {
			// Recorded before the possible error, so `loads` also counts failed attempts.
			loads.push(name);
			// Looked up at each load, so a test can make the first attempt fail and a later one
			// succeed.
			if (missing.has(name)) throw new Error("the player is offline");
			return { default: fadingWindow };
		},
	];
	const modules = Object.fromEntries(["WinKiosk", "WinBasket", "WinSign"].map(prefab));
	run = new HeadlessRun({}, { art: [], code: {}, modules });
	for (const type of [WinKiosk, WinBasket, WinSign]) BFW_UI.RegisterWindow(type);
	ui = new BFW_UI();
	ui.OnInit();
});

afterEach(() => {
	ui.OnDispose();
	run.stop();
});

/**
 * Empties the list as well, so each call returns only what has happened since the previous one.
 */
const takeCalls = () => calls.splice(0);
/**
 * The cast hides that the result is undefined for a window without a node, which the test of
 * `ReleaseWindow` relies on.
 */
const nodeOf = (key: string) => ui.GetWindow(key)?.Node as Node;
const isMasked = (layer: EnumWindowLayerType) =>
	ui.GetLayerNode(layer)?.components.some((part) => part.enabled && part.name === "Sprite");

async function openAndWait(key: string, param?: unknown): Promise<void> {
	ui.Open(key, param);
	await run.run(0.5);
	takeCalls();
}

describe("a window", () => {
	test("fades in over its layer's mask, blocks touches while it is open, and fades out", async () => {
		const town = new Node("town");
		town.setParent(run.engine.scene.canvas, 0);
		town.setSize(750, 1334);
		town.on("touch-end", () => calls.push("the town is touched"));

		ui.Open("WinKiosk", 5);
		await run.run(0.2);
		const { opacity, parent } = nodeOf("WinKiosk");
		expect(opacity).toBeGreaterThan(0);
		expect(opacity).toBeLessThan(255);
		expect(parent).toBe(ui.GetLayerNode(eFirstUI));
		expect(isMasked(eFirstUI)).toBe(true);
		// A window counts as open only after its opening animation has ended.
		expect(ui.IsOpening("WinKiosk")).toBe(false);
		await run.run(0.3);
		expect(ui.GetWindow("WinKiosk")?.Behavior).toMatchObject({ Node_goods: nodeOf("WinKiosk").find("goods") });
		// This tap must leave no trace in `calls`, because the open window blocks it. The same tap
		// after closing does reach the town.
		run.fingers.tap(town);
		expect(takeCalls()).toEqual([
			"WinKiosk OnLoad",
			"WinKiosk OnOpen 5",
			"WinKiosk OnAfterOpenAction 5",
			"WinKiosk OnRegisterEvent",
		]);

		ui.Close("WinKiosk");
		await run.run(0.5);
		run.fingers.tap(town);
		expect(takeCalls()).toEqual([
			"WinKiosk OnUnregisterEvent",
			"WinKiosk OnBeforeCloseAction",
			"WinKiosk OnClose",
			"the town is touched",
		]);
		expect(isMasked(eFirstUI)).toBe(false);
		// The closed window keeps its node. Its opacity is back at 255, although the fade-out
		// ended at a lower value.
		expect(nodeOf("WinKiosk")).toMatchObject({ active: false, opacity: 255 });
	});

	// `data` is the parameter that must win in the end, and `warning` is the only warning allowed.
	// Cases without `warning` must log none.
	test.each([
		{
			why: "opens if `Close` is called before the opening has begun",
			act: async () => {
				ui.Open("WinKiosk", 1);
				ui.Close("WinKiosk");
			},
			data: 1,
		},
		{
			why: "opens only once if `Open` is called twice",
			act: async () => {
				ui.Open("WinKiosk", 1);
				ui.Open("WinKiosk", 2);
			},
			data: 1,
			warning: "打开<WinKiosk>时，该页面正在播放动画",
		},
		{
			why: "opens again if it is already open, and cannot be closed while it opens",
			act: async () => {
				await openAndWait("WinKiosk", 1);
				ui.Open("WinKiosk", 2);
				// One frame starts the second opening, so that `Close` meets a running animation
				// and is refused.
				await run.step();
				ui.Close("WinKiosk");
			},
			data: 2,
			warning: "关闭<WinKiosk>时，该页面正在播放动画",
		},
	])("$why", async ({ act, data, warning }) => {
		await act();
		await run.run(0.5);
		// Only the last three calls count, because a first opening also records `OnLoad`.
		expect(takeCalls().slice(-3)).toEqual([
			`WinKiosk OnOpen ${data}`,
			`WinKiosk OnAfterOpenAction ${data}`,
			"WinKiosk OnRegisterEvent",
		]);
		expect(ui.GetOpenParam("WinKiosk")).toBe(data);
		expect(loads).toEqual(["WinKiosk"]);
		expect(run.console.texts("warn")).toEqual(warning ? [`[BFW][UI][WARN]:${warning}`] : []);
	});

	test("that could not be loaded can be opened later; a window whose `OnOpen` throws can be closed", async () => {
		missing.add("WinKiosk");
		await openAndWait("WinKiosk");
		expect(run.console.texts("error").at(-1)).toContain("打开窗口<WinKiosk>加载失败");
		missing.clear();
		// The window object exists even though its prefab failed to load, so its hook can be
		// replaced before the next attempt.
		const shop = ui.GetWindow("WinKiosk") as WinKiosk;
		shop.OnOpen = () => {
			throw new Error("no goods");
		};
		await openAndWait("WinKiosk");
		expect(run.console.texts("error").at(-1)).toBe("[Engine] OnOpen of window <WinKiosk> failed: no goods");
		await ui.Close("WinKiosk", { IsPlayAnimation: false });
		expect(takeCalls().at(-1)).toBe("WinKiosk OnClose");
	});

	// An object with a key such as `Data` or `LayerType` is read as options, and any other object
	// is the data itself. So `{ level: 3 }` arrives whole, `{ Data: 3 }` arrives as 3, and `{
	// LayerType: ePopup }` carries no data.
	test.each([
		{ param: { level: 3 }, data: { level: 3 }, layer: eFirstUI },
		{ param: { Data: 3 }, data: 3, layer: eFirstUI },
		{ param: { LayerType: ePopup }, data: undefined, layer: ePopup },
		{ param: new WindowOpenParam([1], ePopup), data: [1], layer: ePopup },
	])("opened with $param gets the data $data and is in the layer $layer", async ({ param, data, layer }) => {
		await openAndWait("WinKiosk", param);
		expect(ui.GetOpenParam("WinKiosk")).toEqual(data);
		expect(nodeOf("WinKiosk").parent).toBe(ui.GetLayerNode(layer));
	});
});

describe("closing a layer", () => {
	beforeEach(() => {
		ui.RegisterAfterOpenWindowEvent((key) => calls.push(`${key} has opened`));
		ui.RegisterAfterCloseWindowEvent((key) => calls.push(`${key} has closed`));
	});

	test("stops a running opening: no later calls, and the window can open again immediately", async () => {
		ui.Open("WinKiosk", 1);
		await run.run(0.1);
		takeCalls();
		ui.CloseWindowLayer(eFirstUI);
		// No frame has run since `CloseWindowLayer`, so it must make all closing calls before it
		// returns.
		expect(takeCalls()).toEqual([
			"WinKiosk OnUnregisterEvent",
			"WinKiosk OnBeforeCloseAction 1",
			"WinKiosk OnClose 1",
			"WinKiosk has closed",
		]);
		expect(isMasked(eFirstUI)).toBe(false);
		// Runs past the time at which the stopped fade would have ended, to show that it makes no
		// late calls.
		await run.run(0.5);
		expect(takeCalls()).toEqual([]);
		expect(ui.IsOpening("WinKiosk")).toBe(false);

		await openAndWait("WinKiosk", { IsPlayAnimation: false });
		expect(ui.GetOpeningWindowKeyList()).toEqual(["WinKiosk"]);
	});

	test("finishes a running closing, and calls `OnClose` only once", async () => {
		await openAndWait("WinKiosk");
		ui.Close("WinKiosk");
		await run.run(0.1);
		ui.CloseWindowLayer(eFirstUI);
		// Opens in the same frame in which the layer was closed, so a leftover fade-out would now
		// act on the reopened window.
		ui.Open("WinKiosk", { IsPlayAnimation: false });
		await run.run(0.5);
		const closing = takeCalls().filter((call) => /close/i.test(call));
		expect(closing).toEqual(["WinKiosk OnBeforeCloseAction", "WinKiosk OnClose", "WinKiosk has closed"]);
		expect(nodeOf("WinKiosk").opacity, "the fade of the first closing must have stopped").toBe(255);
		expect(isMasked(eFirstUI)).toBe(true);
	});

	test.each([
		{
			why: "closes a window only once if a before-close listener closes the whole layer",
			act: () => {
				ui.RegisterBeforeCloseWindowEvent(() => ui.CloseWindowLayer(eFirstUI));
				ui.Close("WinKiosk");
			},
		},
		{
			why: "closes a window only once if the window also closes itself",
			act: () => {
				const shop = ui.GetWindow("WinKiosk") as WinKiosk;
				// The layer calls this hook while it is closing the window, so `Close` runs nested
				// inside that closing.
				shop.OnUnregisterEvent = () => void ui.Close("WinKiosk");
				ui.CloseWindowLayer(eFirstUI);
			},
		},
	])("$why", async ({ act }) => {
		await openAndWait("WinKiosk");
		act();
		await run.run(0.5);
		expect(takeCalls().filter((call) => /OnClose|closed/.test(call))).toEqual([
			"WinKiosk OnClose",
			"WinKiosk has closed",
		]);
		// Opening once more shows that the nested closing left the window and the mask of its
		// layer usable.
		await openAndWait("WinKiosk");
		expect(isMasked(eFirstUI)).toBe(true);
	});

	test("in the frame in which a window opens: the after-open event does not follow the after-close event", async () => {
		// With both prefabs loaded in advance, the two openings can begin in the same frame.
		await ui.LoadWindowList(["WinKiosk", "WinBasket"]);
		const bag = ui.GetWindow("WinBasket") as WinBasket;
		// Closes the layer of the other window after that window has opened, but before its
		// after-open event is sent.
		bag.OnOpen = () => ui.CloseWindowLayer(eFirstUI);
		ui.Open("WinKiosk", { IsPlayAnimation: false });
		ui.Open("WinBasket");
		await run.run(0.1);
		expect(takeCalls().filter((call) => call.startsWith("WinKiosk has"))).toEqual(["WinKiosk has closed"]);
	});
});

test("`ReleaseWindow` releases a closed window, but not a window that has opened again in the meantime", async () => {
	await openAndWait("WinKiosk");
	ui.Close("WinKiosk", { IsPlayAnimation: false });
	// The release does not happen at once. The window is opened again before it takes effect, so
	// the release is refused with an error.
	ui.ReleaseWindow("WinKiosk");
	await openAndWait("WinKiosk");
	expect(run.console.texts("error")).toEqual(["[BFW][UI][ERROR]:未关闭<WinKiosk>，不卸载"]);
	expect(ui.IsOpening("WinKiosk")).toBe(true);

	ui.Close("WinKiosk", { IsPlayAnimation: false });
	ui.ReleaseWindow("WinKiosk");
	await run.run(0.1);
	expect(nodeOf("WinKiosk")).toBeUndefined();
	await openAndWait("WinKiosk");
	// Three openings need only two loads: the refused release kept the prefab, and the successful
	// one dropped it.
	expect(loads).toEqual(["WinKiosk", "WinKiosk"]);
});

describe("a layer that shows one window at a time", () => {
	// Must come before a window opens in this layer, because the type is fixed from then on.
	beforeEach(() => ui.SetWindowLayerRelationType(eSecondUI, EnumWindowRelationType.eMutex));

	test("hides the lower window, even while it fades in, and shows it again after the upper window has closed", async () => {
		ui.Open("WinBasket");
		await run.run(0.1);
		await openAndWait("WinSign");
		// Hiding sets the opacity to 0 but does not close the window, so it is still in the list
		// of open windows.
		expect(nodeOf("WinBasket").opacity).toBe(0);
		expect(ui.GetOpeningWindowKeyList()).toEqual(["WinBasket", "WinSign"]);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinSign"]);
		expect(isMasked(eSecondUI)).toBe(false);

		ui.Close("WinSign");
		// `WinSign` is still fading out here, and the lower window must not appear before that has
		// ended.
		await run.run(0.1);
		expect(nodeOf("WinBasket").opacity).toBe(0);
		await run.run(0.5);
		expect(nodeOf("WinBasket").opacity).toBe(255);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBasket"]);
		expect(isMasked(eSecondUI)).toBe(true);
	});

	test("a window can fade in while the previous window still fades out", async () => {
		await openAndWait("WinSign");
		ui.Close("WinSign");
		await run.run(0.1);
		ui.Open("WinBasket");
		// Long enough for the rest of the fade-out of `WinSign`, but too short for the whole
		// fade-in of `WinBasket`.
		await run.run(0.25);
		expect(ui.IsOpening("WinSign")).toBe(false);
		expect(nodeOf("WinBasket").opacity).toBeLessThan(255);
		expect(ui.IsShowing("WinBasket")).toBe(false);
	});

	test("closes a hidden window immediately; closing the layer can keep some windows open", async () => {
		await openAndWait("WinBasket");
		await openAndWait("WinSign");
		// Opening a hidden window again puts it on top, and now `WinSign` is the hidden one.
		await openAndWait("WinBasket");
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBasket"]);
		ui.Close("WinSign");
		// Checked without running a frame: a hidden window has no animation to wait for.
		expect(ui.IsOpening("WinSign")).toBe(false);

		await openAndWait("WinSign");
		ui.CloseWindowLayer(eSecondUI, ["WinBasket"]);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBasket"]);
		expect(nodeOf("WinBasket").opacity).toBe(255);
	});

	test("cannot change its type after a window has been open", async () => {
		await openAndWait("WinBasket");
		ui.SetWindowLayerRelationType(eSecondUI, EnumWindowRelationType.eCoexistence);
		expect(run.console.texts("error")).toEqual(["[BFW][UI][ERROR]:设置窗口层<3>必须在没有打开界面前设置"]);
		expect(nodeOf("WinBasket").parent).toBe(ui.GetLayerNode(eSecondUI));
	});
});

test("a window listener is called once for each registration, even if other listeners throw", async () => {
	const listener = { keys: [] as string[] };
	function addKey(this: typeof listener, key: string) {
		this.keys.push(key);
	}
	// Changes the list of listeners while it is being called, and then throws. The listeners after
	// it must still be called.
	const removeItself = () => {
		ui.UnregisterAfterOpenWindowEvent(removeItself);
		throw new Error("no");
	};
	ui.RegisterAfterOpenWindowEvent(removeItself);
	for (let i = 0; i < 3; i++) ui.RegisterAfterOpenWindowEvent(addKey, listener);
	// Removes one of the three registrations, so `addKey` runs twice for each window.
	ui.UnregisterAfterOpenWindowEvent(addKey, listener);
	await openAndWait("WinKiosk");
	await openAndWait("WinBasket");
	expect(listener.keys).toEqual(["WinKiosk", "WinKiosk", "WinBasket", "WinBasket"]);
	// Only the first window logs the error, because the listener had already removed itself when
	// the second one opened.
	expect(run.console.texts("error")).toEqual(["[Engine] a listener of window <WinKiosk> failed: no"]);
});
