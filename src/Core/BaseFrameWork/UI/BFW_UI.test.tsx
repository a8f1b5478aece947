import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { binds } from "@/Engine/Prefab/ViewBinding";
import { Node } from "@/Engine/Scene/Node";
import { BFW_UI, EnumMaskType, EnumWindowLayerType, EnumWindowRelationType, WindowOpenParam } from "./BFW_UI";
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

@binds("resources/Windows/WinShop")
class WinShopBehavior extends BFW_WindowBehavior {
	Node_goods!: Node;
}

/** Writes down which hooks are called, and with what. */
abstract class TestWindow extends BFW_Window<WinShopBehavior> {
	constructor(key: string, layer: EnumWindowLayerType, mask = EnumMaskType.eShare) {
		super();
		this.mKey = key;
		this.mLayerType = layer;
		this.mMaskType = mask;
		for (const hook of HOOKS) {
			this[hook] = (data?: unknown) => {
				calls.push([key, hook, data].filter((part) => part !== undefined).join(" "));
			};
		}
	}
}

class WinShop extends TestWindow {
	constructor() {
		super("WinShop", eFirstUI);
	}
}

class WinBag extends TestWindow {
	constructor() {
		super("WinBag", eSecondUI);
	}
}

class WinTip extends TestWindow {
	constructor() {
		super("WinTip", eSecondUI, EnumMaskType.eSelf);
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
			loads.push(name);
			if (missing.has(name)) throw new Error("the player is offline");
			return { default: fadingWindow };
		},
	];
	const modules = Object.fromEntries(["WinShop", "WinBag", "WinTip"].map(prefab));
	run = new HeadlessRun({}, { art: [], code: {}, modules });
	for (const type of [WinShop, WinBag, WinTip]) BFW_UI.RegisterWindow(type);
	ui = new BFW_UI();
	ui.OnInit();
});

afterEach(() => {
	ui.OnDispose();
	run.stop();
});

const take = () => calls.splice(0);
const nodeOf = (key: string) => ui.GetWindow(key)?.Node as Node;
const isMasked = (layer: EnumWindowLayerType) =>
	ui.GetLayerNode(layer)?.components.some((part) => part.enabled && part.name === "Sprite");

async function opened(key: string, param?: unknown): Promise<void> {
	ui.Open(key, param);
	await run.run(0.5);
	take();
}

describe("a window", () => {
	test("fades in over its layer's mask, takes the touches, and goes again", async () => {
		const town = new Node("town");
		town.setParent(run.engine.scene.canvas, 0);
		town.setSize(750, 1334);
		town.on("touch-end", () => calls.push("the town is touched"));

		ui.Open("WinShop", 5);
		await run.run(0.2);
		const { opacity, parent } = nodeOf("WinShop");
		expect(opacity).toBeGreaterThan(0);
		expect(opacity).toBeLessThan(255);
		expect(parent).toBe(ui.GetLayerNode(eFirstUI));
		expect(isMasked(eFirstUI)).toBe(true);
		expect(ui.IsOpening("WinShop")).toBe(false);
		await run.run(0.3);
		expect(ui.GetWindow("WinShop")?.Behavior).toMatchObject({ Node_goods: nodeOf("WinShop").find("goods") });
		run.fingers.tap(town);
		expect(take()).toEqual([
			"WinShop OnLoad",
			"WinShop OnOpen 5",
			"WinShop OnAfterOpenAction 5",
			"WinShop OnRegisterEvent",
		]);

		ui.Close("WinShop");
		await run.run(0.5);
		run.fingers.tap(town);
		expect(take()).toEqual([
			"WinShop OnUnregisterEvent",
			"WinShop OnBeforeCloseAction",
			"WinShop OnClose",
			"the town is touched",
		]);
		expect(isMasked(eFirstUI)).toBe(false);
		expect(nodeOf("WinShop")).toMatchObject({ active: false, opacity: 255 });
	});

	test.each([
		{
			why: "opens although it was told to close before it was there",
			act: async () => {
				ui.Open("WinShop", 1);
				ui.Close("WinShop");
			},
			data: 1,
		},
		{
			why: "opens once when two ask for it at the same time",
			act: async () => {
				ui.Open("WinShop", 1);
				ui.Open("WinShop", 2);
			},
			data: 1,
			warning: "打开<WinShop>时，该页面正在播放动画",
		},
		{
			why: "opens anew when it was open, and cannot be closed meanwhile",
			act: async () => {
				await opened("WinShop", 1);
				ui.Open("WinShop", 2);
				await run.step();
				ui.Close("WinShop");
			},
			data: 2,
			warning: "关闭<WinShop>时，该页面正在播放动画",
		},
	])("$why", async ({ act, data, warning }) => {
		await act();
		await run.run(0.5);
		expect(take().slice(-3)).toEqual([
			`WinShop OnOpen ${data}`,
			`WinShop OnAfterOpenAction ${data}`,
			"WinShop OnRegisterEvent",
		]);
		expect(ui.GetOpenParam("WinShop")).toBe(data);
		expect(loads).toEqual(["WinShop"]);
		expect(run.console.texts("warn")).toEqual(warning ? [`[BFW][UI][WARN]:${warning}`] : []);
	});

	test("that cannot be loaded can be opened later, and one with a broken hook can be closed", async () => {
		missing.add("WinShop");
		await opened("WinShop");
		expect(run.console.texts("error").at(-1)).toContain("打开窗口<WinShop>加载失败");
		missing.clear();
		const shop = ui.GetWindow("WinShop") as WinShop;
		shop.OnOpen = () => {
			throw new Error("no goods");
		};
		await opened("WinShop");
		expect(run.console.texts("error").at(-1)).toBe("[Engine] OnOpen of window <WinShop> failed: no goods");
		await ui.Close("WinShop", { IsPlayAnimation: false });
		expect(take().at(-1)).toBe("WinShop OnClose");
	});

	test.each([
		{ param: { level: 3 }, data: { level: 3 }, layer: eFirstUI },
		{ param: { Data: 3 }, data: 3, layer: eFirstUI },
		{ param: { LayerType: ePopup }, data: undefined, layer: ePopup },
		{ param: new WindowOpenParam([1], ePopup), data: [1], layer: ePopup },
	])("opened with $param", async ({ param, data, layer }) => {
		await opened("WinShop", param);
		expect(ui.GetOpenParam("WinShop")).toEqual(data);
		expect(nodeOf("WinShop").parent).toBe(ui.GetLayerNode(layer));
	});
});

describe("closing a layer", () => {
	beforeEach(() => {
		ui.RegisterAfterOpenWindowEvent((key) => calls.push(`${key} has opened`));
		ui.RegisterAfterCloseWindowEvent((key) => calls.push(`${key} has closed`));
	});

	test("ends an opening that is under way: nothing of it comes later, and the window can open at once", async () => {
		ui.Open("WinShop", 1);
		await run.run(0.1);
		take();
		ui.CloseWindowLayer(eFirstUI);
		expect(take()).toEqual([
			"WinShop OnUnregisterEvent",
			"WinShop OnBeforeCloseAction 1",
			"WinShop OnClose 1",
			"WinShop has closed",
		]);
		expect(isMasked(eFirstUI)).toBe(false);
		await run.run(0.5);
		expect(take()).toEqual([]);
		expect(ui.IsOpening("WinShop")).toBe(false);

		await opened("WinShop", { IsPlayAnimation: false });
		expect(ui.GetOpeningWindowKeyList()).toEqual(["WinShop"]);
	});

	test("finishes a closing that is under way, once", async () => {
		await opened("WinShop");
		ui.Close("WinShop");
		await run.run(0.1);
		ui.CloseWindowLayer(eFirstUI);
		ui.Open("WinShop", { IsPlayAnimation: false });
		await run.run(0.5);
		const closing = take().filter((call) => /close/i.test(call));
		expect(closing).toEqual(["WinShop OnBeforeCloseAction", "WinShop OnClose", "WinShop has closed"]);
		expect(nodeOf("WinShop").opacity, "the old fade has stopped").toBe(255);
		expect(isMasked(eFirstUI)).toBe(true);
	});

	test.each([
		{
			why: "closes a window once when somebody asks for it who hears that the window is about to close",
			act: () => {
				ui.RegisterBeforeCloseWindowEvent(() => ui.CloseWindowLayer(eFirstUI));
				ui.Close("WinShop");
			},
		},
		{
			why: "closes a window once when the window then closes itself",
			act: () => {
				const shop = ui.GetWindow("WinShop") as WinShop;
				shop.OnUnregisterEvent = () => void ui.Close("WinShop");
				ui.CloseWindowLayer(eFirstUI);
			},
		},
	])("$why", async ({ act }) => {
		await opened("WinShop");
		act();
		await run.run(0.5);
		expect(take().filter((call) => /OnClose|closed/.test(call))).toEqual(["WinShop OnClose", "WinShop has closed"]);
		await opened("WinShop");
		expect(isMasked(eFirstUI)).toBe(true);
	});

	test("in the frame in which a window opens: its opening isn't told after its closing", async () => {
		await ui.LoadWindowList(["WinShop", "WinBag"]);
		const bag = ui.GetWindow("WinBag") as WinBag;
		bag.OnOpen = () => ui.CloseWindowLayer(eFirstUI);
		ui.Open("WinShop", { IsPlayAnimation: false });
		ui.Open("WinBag");
		await run.run(0.1);
		expect(take().filter((call) => call.startsWith("WinShop has"))).toEqual(["WinShop has closed"]);
	});
});

test("a window is released when it has closed, and not when it opens again meanwhile", async () => {
	await opened("WinShop");
	ui.Close("WinShop", { IsPlayAnimation: false });
	ui.ReleaseWindow("WinShop");
	await opened("WinShop");
	expect(run.console.texts("error")).toEqual(["[BFW][UI][ERROR]:未关闭<WinShop>，不卸载"]);
	expect(ui.IsOpening("WinShop")).toBe(true);

	ui.Close("WinShop", { IsPlayAnimation: false });
	ui.ReleaseWindow("WinShop");
	await run.run(0.1);
	expect(nodeOf("WinShop")).toBeUndefined();
	await opened("WinShop");
	expect(loads).toEqual(["WinShop", "WinShop"]);
});

describe("a layer that shows one window at a time", () => {
	beforeEach(() => ui.SetWindowLayerRelationType(eSecondUI, EnumWindowRelationType.eMutex));

	test("hides the lower one, even while that fades in, and shows it when the upper one has gone", async () => {
		ui.Open("WinBag");
		await run.run(0.1);
		await opened("WinTip");
		expect(nodeOf("WinBag").opacity).toBe(0);
		expect(ui.GetOpeningWindowKeyList()).toEqual(["WinBag", "WinTip"]);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinTip"]);
		expect(isMasked(eSecondUI)).toBe(false);

		ui.Close("WinTip");
		await run.run(0.1);
		expect(nodeOf("WinBag").opacity).toBe(0);
		await run.run(0.5);
		expect(nodeOf("WinBag").opacity).toBe(255);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBag"]);
		expect(isMasked(eSecondUI)).toBe(true);
	});

	test("lets a window fade in while the one before it still fades out", async () => {
		await opened("WinTip");
		ui.Close("WinTip");
		await run.run(0.1);
		ui.Open("WinBag");
		await run.run(0.25);
		expect(ui.IsOpening("WinTip")).toBe(false);
		expect(nodeOf("WinBag").opacity).toBeLessThan(255);
		expect(ui.IsShowing("WinBag")).toBe(false);
	});

	test("closes a hidden window at once and can spare one", async () => {
		await opened("WinBag");
		await opened("WinTip");
		await opened("WinBag");
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBag"]);
		ui.Close("WinTip");
		expect(ui.IsOpening("WinTip")).toBe(false);

		await opened("WinTip");
		ui.CloseWindowLayer(eSecondUI, ["WinBag"]);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBag"]);
		expect(nodeOf("WinBag").opacity).toBe(255);
	});

	test("stays as it is once a window has been open", async () => {
		await opened("WinBag");
		ui.SetWindowLayerRelationType(eSecondUI, EnumWindowRelationType.eCoexistence);
		expect(run.console.texts("error")).toEqual(["[BFW][UI][ERROR]:设置窗口层<3>必须在没有打开界面前设置"]);
		expect(nodeOf("WinBag").parent).toBe(ui.GetLayerNode(eSecondUI));
	});
});

test("who listens to windows is called for each registration, whatever the others do", async () => {
	const listener = { heard: [] as string[] };
	function note(this: typeof listener, key: string) {
		this.heard.push(key);
	}
	const leave = () => {
		ui.UnregisterAfterOpenWindowEvent(leave);
		throw new Error("no");
	};
	ui.RegisterAfterOpenWindowEvent(leave);
	for (let i = 0; i < 3; i++) ui.RegisterAfterOpenWindowEvent(note, listener);
	ui.UnregisterAfterOpenWindowEvent(note, listener);
	await opened("WinShop");
	await opened("WinBag");
	expect(listener.heard).toEqual(["WinShop", "WinShop", "WinBag", "WinBag"]);
	expect(run.console.texts("error")).toEqual(["[Engine] a listener to window <WinShop> failed: no"]);
});
