/*
 * Checks the distances that `MachineWidget` gives a node on five simulated devices. Each case
 * builds its own headless run from a screen, a safe area and an optional mini-game object, then
 * compares the widget's values and the node's height.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { Device } from "@/Engine/Platform/Device";

/** `GlobalWidgetOffset` calculates its values only once, so each test needs freshly loaded modules. */
beforeEach(() => vi.resetModules());

interface Phone {
	why: string;
	system: Device["system"];
	safeTop?: number;
	miniGame?: { safeArea?: { top: number }; statusBarHeight?: number };
	expected: { top: number; bottom: number; middle: number };
}

// Every node starts with 10, 10 and 0. For the iPhone, a safe top of 22 doubles to 44, so top is
// 10 + 44 = 54, bottom is 10 + 34 = 44 and middle is (44 - 34) / 2 = 5.
test.each<Phone>([
	{ why: "a desktop", system: "other", expected: { top: 10, bottom: 10, middle: 0 } },
	{ why: "an old Android", system: "Android", expected: { top: 60, bottom: 10, middle: 25 } },
	{ why: "an iPhone with a notch", system: "iOS", safeTop: 22, expected: { top: 54, bottom: 44, middle: 5 } },
	{
		why: "a mini-game without a notch",
		system: "iOS",
		miniGame: { statusBarHeight: 20 },
		expected: { top: 10, bottom: 10, middle: 0 },
	},
	{
		why: "a mini-game with a notch",
		system: "iOS",
		miniGame: { safeArea: { top: 44 } },
		expected: { top: 58, bottom: 44, middle: 7 },
	},
])("the node stays clear of the notch and system bars on $why", async ({ system, safeTop = 0, miniGame, expected }) => {
	// Imported here and not at the top of the file, because static imports would keep the modules,
	// and so the offsets, of the first case.
	const { HeadlessRun } = await import("@/Engine/Headless/HeadlessRun");
	const { Node } = await import("@/Engine/Scene/Node");
	const { MachineWidget } = await import("./MachineWidget");
	const { Widget } = await import("./Widget");
	const run = new HeadlessRun({
		device: {
			screen: { width: 375, height: 667 },
			pixelRatio: 2,
			safeArea: { top: safeTop, bottom: 0, left: 0, right: 0 },
			system,
			isBrowser: false,
		},
		scriptObject: (name) => (name === "wx" && miniGame ? { getSystemInfoSync: () => miniGame } : undefined),
	});
	const node = new Node("bar");
	// All three distances are set, because `MachineWidget` skips those that are null.
	const widget = node.addComponent(Widget, (one) => Object.assign(one, { top: 10, bottom: 10, verticalCenter: 0 }));
	node.addComponent(MachineWidget);
	node.setParent(run.engine.scene.canvas);

	expect({ top: widget.top, bottom: widget.bottom, middle: widget.verticalCenter }).toEqual(expected);
	// The screen's 667 is doubled to 1334 design units, as its width of 375 becomes 750.
	expect(node.height, "the height fits the changed distances").toBe(1334 - expected.top - expected.bottom);
});
