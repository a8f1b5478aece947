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

@binds("resources/Windows/WinKiosk")
class WinKioskBehavior extends BFW_WindowBehavior {
	Node_goods!: Node;
}

/** Window that records the calls of its functions, with their data, in `calls`. */
abstract class TestWindow extends BFW_Window<WinKioskBehavior> {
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
			loads.push(name);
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

		ui.Open("WinKiosk", 5);
		await run.run(0.2);
		const { opacity, parent } = nodeOf("WinKiosk");
		expect(opacity).toBeGreaterThan(0);
		expect(opacity).toBeLessThan(255);
		expect(parent).toBe(ui.GetLayerNode(eFirstUI));
		expect(isMasked(eFirstUI)).toBe(true);
		expect(ui.IsOpening("WinKiosk")).toBe(false);
		await run.run(0.3);
		expect(ui.GetWindow("WinKiosk")?.Behavior).toMatchObject({ Node_goods: nodeOf("WinKiosk").find("goods") });
		run.fingers.tap(town);
		expect(take()).toEqual([
			"WinKiosk OnLoad",
			"WinKiosk OnOpen 5",
			"WinKiosk OnAfterOpenAction 5",
			"WinKiosk OnRegisterEvent",
		]);

		ui.Close("WinKiosk");
		await run.run(0.5);
		run.fingers.tap(town);
		expect(take()).toEqual([
			"WinKiosk OnUnregisterEvent",
			"WinKiosk OnBeforeCloseAction",
			"WinKiosk OnClose",
			"the town is touched",
		]);
		expect(isMasked(eFirstUI)).toBe(false);
		expect(nodeOf("WinKiosk")).toMatchObject({ active: false, opacity: 255 });
	});

	test.each([
		{
			why: "opens although it was told to close before it was there",
			act: async () => {
				ui.Open("WinKiosk", 1);
				ui.Close("WinKiosk");
			},
			data: 1,
		},
		{
			why: "opens once when two ask for it at the same time",
			act: async () => {
				ui.Open("WinKiosk", 1);
				ui.Open("WinKiosk", 2);
			},
			data: 1,
			warning: "打开<WinKiosk>时，该页面正在播放动画",
		},
		{
			why: "opens anew when it was open, and cannot be closed meanwhile",
			act: async () => {
				await opened("WinKiosk", 1);
				ui.Open("WinKiosk", 2);
				await run.step();
				ui.Close("WinKiosk");
			},
			data: 2,
			warning: "关闭<WinKiosk>时，该页面正在播放动画",
		},
	])("$why", async ({ act, data, warning }) => {
		await act();
		await run.run(0.5);
		expect(take().slice(-3)).toEqual([
			`WinKiosk OnOpen ${data}`,
			`WinKiosk OnAfterOpenAction ${data}`,
			"WinKiosk OnRegisterEvent",
		]);
		expect(ui.GetOpenParam("WinKiosk")).toBe(data);
		expect(loads).toEqual(["WinKiosk"]);
		expect(run.console.texts("warn")).toEqual(warning ? [`[BFW][UI][WARN]:${warning}`] : []);
	});

	test("that cannot be loaded can be opened later, and one with a broken hook can be closed", async () => {
		missing.add("WinKiosk");
		await opened("WinKiosk");
		expect(run.console.texts("error").at(-1)).toContain("打开窗口<WinKiosk>加载失败");
		missing.clear();
		const shop = ui.GetWindow("WinKiosk") as WinKiosk;
		shop.OnOpen = () => {
			throw new Error("no goods");
		};
		await opened("WinKiosk");
		expect(run.console.texts("error").at(-1)).toBe("[Engine] OnOpen of window <WinKiosk> failed: no goods");
		await ui.Close("WinKiosk", { IsPlayAnimation: false });
		expect(take().at(-1)).toBe("WinKiosk OnClose");
	});

	test.each([
		{ param: { level: 3 }, data: { level: 3 }, layer: eFirstUI },
		{ param: { Data: 3 }, data: 3, layer: eFirstUI },
		{ param: { LayerType: ePopup }, data: undefined, layer: ePopup },
		{ param: new WindowOpenParam([1], ePopup), data: [1], layer: ePopup },
	])("opened with $param", async ({ param, data, layer }) => {
		await opened("WinKiosk", param);
		expect(ui.GetOpenParam("WinKiosk")).toEqual(data);
		expect(nodeOf("WinKiosk").parent).toBe(ui.GetLayerNode(layer));
	});
});

describe("closing a layer", () => {
	beforeEach(() => {
		ui.RegisterAfterOpenWindowEvent((key) => calls.push(`${key} has opened`));
		ui.RegisterAfterCloseWindowEvent((key) => calls.push(`${key} has closed`));
	});

	test("ends an opening that is under way: nothing of it comes later, and the window can open at once", async () => {
		ui.Open("WinKiosk", 1);
		await run.run(0.1);
		take();
		ui.CloseWindowLayer(eFirstUI);
		expect(take()).toEqual([
			"WinKiosk OnUnregisterEvent",
			"WinKiosk OnBeforeCloseAction 1",
			"WinKiosk OnClose 1",
			"WinKiosk has closed",
		]);
		expect(isMasked(eFirstUI)).toBe(false);
		await run.run(0.5);
		expect(take()).toEqual([]);
		expect(ui.IsOpening("WinKiosk")).toBe(false);

		await opened("WinKiosk", { IsPlayAnimation: false });
		expect(ui.GetOpeningWindowKeyList()).toEqual(["WinKiosk"]);
	});

	test("finishes a closing that is under way, once", async () => {
		await opened("WinKiosk");
		ui.Close("WinKiosk");
		await run.run(0.1);
		ui.CloseWindowLayer(eFirstUI);
		ui.Open("WinKiosk", { IsPlayAnimation: false });
		await run.run(0.5);
		const closing = take().filter((call) => /close/i.test(call));
		expect(closing).toEqual(["WinKiosk OnBeforeCloseAction", "WinKiosk OnClose", "WinKiosk has closed"]);
		expect(nodeOf("WinKiosk").opacity, "the old fade has stopped").toBe(255);
		expect(isMasked(eFirstUI)).toBe(true);
	});

	test.each([
		{
			why: "closes a window once when somebody asks for it who hears that the window is about to close",
			act: () => {
				ui.RegisterBeforeCloseWindowEvent(() => ui.CloseWindowLayer(eFirstUI));
				ui.Close("WinKiosk");
			},
		},
		{
			why: "closes a window once when the window then closes itself",
			act: () => {
				const shop = ui.GetWindow("WinKiosk") as WinKiosk;
				shop.OnUnregisterEvent = () => void ui.Close("WinKiosk");
				ui.CloseWindowLayer(eFirstUI);
			},
		},
	])("$why", async ({ act }) => {
		await opened("WinKiosk");
		act();
		await run.run(0.5);
		expect(take().filter((call) => /OnClose|closed/.test(call))).toEqual(["WinKiosk OnClose", "WinKiosk has closed"]);
		await opened("WinKiosk");
		expect(isMasked(eFirstUI)).toBe(true);
	});

	test("in the frame in which a window opens: its opening isn't told after its closing", async () => {
		await ui.LoadWindowList(["WinKiosk", "WinBasket"]);
		const bag = ui.GetWindow("WinBasket") as WinBasket;
		bag.OnOpen = () => ui.CloseWindowLayer(eFirstUI);
		ui.Open("WinKiosk", { IsPlayAnimation: false });
		ui.Open("WinBasket");
		await run.run(0.1);
		expect(take().filter((call) => call.startsWith("WinKiosk has"))).toEqual(["WinKiosk has closed"]);
	});
});

test("a window is released when it has closed, and not when it opens again meanwhile", async () => {
	await opened("WinKiosk");
	ui.Close("WinKiosk", { IsPlayAnimation: false });
	ui.ReleaseWindow("WinKiosk");
	await opened("WinKiosk");
	expect(run.console.texts("error")).toEqual(["[BFW][UI][ERROR]:未关闭<WinKiosk>，不卸载"]);
	expect(ui.IsOpening("WinKiosk")).toBe(true);

	ui.Close("WinKiosk", { IsPlayAnimation: false });
	ui.ReleaseWindow("WinKiosk");
	await run.run(0.1);
	expect(nodeOf("WinKiosk")).toBeUndefined();
	await opened("WinKiosk");
	expect(loads).toEqual(["WinKiosk", "WinKiosk"]);
});

describe("a layer that shows one window at a time", () => {
	beforeEach(() => ui.SetWindowLayerRelationType(eSecondUI, EnumWindowRelationType.eMutex));

	test("hides the lower one, even while that fades in, and shows it when the upper one has gone", async () => {
		ui.Open("WinBasket");
		await run.run(0.1);
		await opened("WinSign");
		expect(nodeOf("WinBasket").opacity).toBe(0);
		expect(ui.GetOpeningWindowKeyList()).toEqual(["WinBasket", "WinSign"]);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinSign"]);
		expect(isMasked(eSecondUI)).toBe(false);

		ui.Close("WinSign");
		await run.run(0.1);
		expect(nodeOf("WinBasket").opacity).toBe(0);
		await run.run(0.5);
		expect(nodeOf("WinBasket").opacity).toBe(255);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBasket"]);
		expect(isMasked(eSecondUI)).toBe(true);
	});

	test("lets a window fade in while the one before it still fades out", async () => {
		await opened("WinSign");
		ui.Close("WinSign");
		await run.run(0.1);
		ui.Open("WinBasket");
		await run.run(0.25);
		expect(ui.IsOpening("WinSign")).toBe(false);
		expect(nodeOf("WinBasket").opacity).toBeLessThan(255);
		expect(ui.IsShowing("WinBasket")).toBe(false);
	});

	test("closes a hidden window at once and can spare one", async () => {
		await opened("WinBasket");
		await opened("WinSign");
		await opened("WinBasket");
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBasket"]);
		ui.Close("WinSign");
		expect(ui.IsOpening("WinSign")).toBe(false);

		await opened("WinSign");
		ui.CloseWindowLayer(eSecondUI, ["WinBasket"]);
		expect(ui.GetShowingWindowKeyList()).toEqual(["WinBasket"]);
		expect(nodeOf("WinBasket").opacity).toBe(255);
	});

	test("stays as it is once a window has been open", async () => {
		await opened("WinBasket");
		ui.SetWindowLayerRelationType(eSecondUI, EnumWindowRelationType.eCoexistence);
		expect(run.console.texts("error")).toEqual(["[BFW][UI][ERROR]:设置窗口层<3>必须在没有打开界面前设置"]);
		expect(nodeOf("WinBasket").parent).toBe(ui.GetLayerNode(eSecondUI));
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
	await opened("WinKiosk");
	await opened("WinBasket");
	expect(listener.heard).toEqual(["WinKiosk", "WinKiosk", "WinBasket", "WinBasket"]);
	expect(run.console.texts("error")).toEqual(["[Engine] a listener to window <WinKiosk> failed: no"]);
});
