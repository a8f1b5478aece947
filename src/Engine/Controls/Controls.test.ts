/*
 * Operates the controls in a headless engine with simulated fingers and a simulated keyboard, then
 * checks their state and the events and calls they produce. Each test gets a new HeadlessRun and
 * builds its own small tree of nodes below the canvas, whose centre is at (375, 667) in touch
 * coordinates. Results that need time, such as gliding, bouncing or typing, are checked only after
 * the run has been advanced.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { box } from "../Headless/box";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { Label } from "../Text/Label";
import { EditBox } from "./EditBox";
import { PrefabCall } from "./PrefabCall";
import { ScrollArea } from "./ScrollArea";
import { ScrollBar } from "./ScrollBar";
import { Slider } from "./Slider";
import { Toggle } from "./Toggle";
import { ToggleGroup } from "./ToggleGroup";
import { WebView } from "./WebView";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

describe("a scroll view", () => {
	let area: ScrollArea;
	let content: Node;

	beforeEach(() => {
		const view = box("view", run.engine.scene.canvas, 200, 300);
		content = box("content", view, 200, 1000);
		content.anchorY = 1;
		area = view.addComponent(ScrollArea, (one) => {
			one.content = content;
		});
		// Each test starts at offset 0. Content 1000 high in a view 300 high can scroll from there
		// to 700.
		area.scrollToTop();
	});

	// The upper edge of the view: its centre is at y 667, and half its height is 150.
	const top = { x: 375, y: 667 + 150 };
	// Moves the finger up by y in equal steps, with a frame after each. The finger stays down, so
	// the caller must release it.
	const drag = async (y: number, steps = 5) => {
		run.fingers.press(top);
		for (let step = 1; step <= steps; step++) {
			run.fingers.moveTo({ x: top.x, y: top.y + (y * step) / steps });
			await run.step();
		}
	};

	test("scrolls immediately to offsets and ends, and never past an end", () => {
		expect(area.offset).toEqual({ x: 0, y: 0 });
		area.scrollToOffset(0, 250);
		expect(area.offset).toEqual({ x: 0, y: 250 });
		// A relative y counts from the bottom: 0 gives the offset (1000 - 300) * (1 - 0) = 700,
		// and 1 gives 0.
		area.scrollToRelative(0, 0);
		expect(area.offset.y).toBe(700);
		area.scrollToRelative(0, 1);
		expect(area.offset.y).toBe(0);
		area.scrollToOffset(0, 5000);
		expect(area.offset.y).toBe(700);
	});

	test('glides on after a fast drag, emits "scrolling" for each movement, and stops within its ends', async () => {
		let moves = 0;
		area.node.on("scrolling", () => moves++);
		await drag(100);
		expect(area.offset.y).toBeCloseTo(100);
		run.fingers.release();
		await run.step();
		// The finger left the content at 100, so the rest of the way comes from gliding.
		expect(area.offset.y).toBeGreaterThan(105);
		await run.run(5);
		expect(area.offset.y).toBeLessThanOrEqual(700);
		expect(area.isScrolling).toBe(false);
		// The drag causes only five of these movements.
		expect(moves).toBeGreaterThan(10);
	});

	test("can be pulled past its end, and then bounces back exactly to the end", async () => {
		await drag(-100);
		// Elastic content follows the finger at half speed past its end: five steps of -20 move it
		// by -10 each, to about -50.
		expect(area.offset.y).toBeLessThan(-20);
		run.fingers.release();
		await run.run(1);
		expect(area.offset.y).toBe(0);
	});

	test("a drag cancels the touch of the button under the finger, a tap does not", async () => {
		const button = box("button", content, 200, 1000);
		button.anchorY = 1;
		const heard: string[] = [];
		button.on("touch-end", () => heard.push("tap"));
		button.on("touch-cancel", (event) => heard.push(event.simulated ? "let go" : "cancel"));
		// A movement of 5 is within the tapRange of 7, so the button still gets its tap. It also
		// leaves no speed behind, otherwise the next press would count as stopping a glide.
		await drag(5);
		run.fingers.release();
		// The first step of 10 exceeds the tapRange. The area then sends the button a simulated
		// cancel and later holds back the end of the touch.
		await drag(50);
		run.fingers.release();
		expect(heard).toEqual(["tap", "let go"]);

		await run.step();
		// The content still glides after the long drag. This press stops it, and the finger is
		// marked so that the button hears nothing. The next press finds the content at rest and
		// removes the mark.
		run.fingers.tap(top);
		expect(heard, "a tap on gliding content only stops the content").toHaveLength(2);
		run.fingers.tap(top);
		expect(heard).toEqual(["tap", "let go", "tap"]);
	});

	test("bounces back if the touched row disappears during the drag", async () => {
		const row = box("row", content, 200, 1000);
		row.anchorY = 1;
		row.on("touch-end", () => {});
		await drag(-100);
		row.active = false;
		// The hidden row can no longer pass on the end of the touch. The area lets go in animate
		// instead, when it sees that no finger is down.
		run.fingers.release();
		await run.run(1);
		expect(area.offset.y).toBe(0);
	});

	test("its scroll bar shows which part of the content is visible", () => {
		const groove = box("groove", area.node, 6, 300);
		const bar = groove.addComponent(ScrollBar, (one) => {
			one.handle = box("handle", groove, 6, 10);
		});
		area.verticalBar = bar;
		area.scrollToBottom();
		// The visible part is 300 / 1000, so the handle is 0.3 * 300 = 90 high. It starts 0.7 *
		// 300 = 210 below the groove's top at 150, so its centre is at 150 - 210 - 45 = -105.
		expect(bar.handle).toMatchObject({ height: 90, y: -105 });
	});
});

test('in a group, a tap never switches a toggle off, and always emits "toggle"', () => {
	const group = box("group", run.engine.scene.canvas, 200, 50);
	group.addComponent(ToggleGroup);
	const toggled: string[] = [];
	const [left, right] = ["left", "right"].map((name, index) => {
		const node = box(name, group, 50, 50);
		node.x = index * 60;
		node.on("toggle", () => toggled.push(name));
		return node.addComponent(Toggle);
	});
	left.isOn = true;
	run.fingers.tap(right.node);
	run.fingers.tap(right.node);
	// The list has no "left", although code switched that toggle on and the tap on the other one
	// switched it off. Only the tapped toggle emits the event.
	expect([left.isOn, right.isOn, toggled]).toEqual([false, true, ["right", "right"]]);
});

test("dragging a slider calls the methods that its prefab defines, with the texts from the prefab", () => {
	class Volume extends Component {
		calls: unknown[] = [];
		OnSlide(slider: Slider, text: string) {
			this.calls.push([slider.progress, text]);
		}
	}
	const node = box("slider", run.engine.scene.canvas, 100, 20);
	const volume = node.addComponent(Volume);
	const slider = node.addComponent(Slider, (one) => {
		// The second call names a method that Volume lacks. PrefabCall logs this instead of
		// throwing, so the slider keeps working.
		one.slid = [new PrefabCall(volume, "OnSlide", "music"), new PrefabCall(volume, "OnNothing")];
	});
	slider.progress = 0.5;
	// The slider reaches from 325 to 425, so 400 means 0.75. The move to 900 is far past its right
	// end and gives 1. Setting 0.5 in code causes no call.
	run.fingers.press({ x: 375 + 25, y: 667 });
	run.fingers.moveTo({ x: 900, y: 667 });
	expect(volume.calls).toEqual([
		[0.75, "music"],
		[1, "music"],
	]);
	expect(run.console.texts("error")[0]).toContain("OnNothing of Volume");
});

test('typing into a text field emits "editing-ended" once, but setting its text in code does not', async () => {
	const node = box("name", run.engine.scene.canvas, 200, 40);
	const label = box("text", node, 200, 40).addComponent(Label);
	const hint = box("hint", node, 200, 40).addComponent(Label);
	const field = node.addComponent(EditBox, (one) => Object.assign(one, { label, placeholder: hint, maxLength: 3 }));
	let endedCount = 0;
	node.on("editing-ended", () => endedCount++);
	expect(hint.node.active).toBe(true);

	// Four characters are typed but maxLength is 3. EditBox only hands the limit to the keyboard,
	// which does the cutting.
	run.keyboard.next = "灯火镇主";
	run.fingers.tap(node);
	// The keyboard answers through a promise, so the text arrives only after the tap has been
	// handled.
	await run.step();
	expect([field.text, label.text, hint.node.active, endedCount]).toEqual(["灯火镇", "灯火镇", false, 1]);
	field.text = "";
	expect([label.text, hint.node.active, endedCount]).toEqual(["", true, 1]);
});

test("a web page is open in its node's box as long as the node is active", async () => {
	// Holds only the pages that are open now, because close removes the address again.
	const open: string[] = [];
	const place = vi.fn();
	run.engine.platform.pages = {
		open(address) {
			open.push(address);
			return { place, close: () => open.splice(open.indexOf(address), 1) };
		},
	};
	const node = box("page", run.engine.scene.canvas, 300, 200);
	const view = node.addComponent(WebView);
	await run.step();
	expect(place).not.toHaveBeenCalled();

	view.url = "https://one.example/";
	view.url = "https://two.example/";
	await run.step();
	expect(open).toEqual(["https://two.example/"]);
	// The node's centre is at (375, 667), so the lower left corner of its box is at 375 - 150 =
	// 225 and 667 - 100 = 567.
	expect(place).toHaveBeenLastCalledWith({ x: 225, y: 567, width: 300, height: 200 });
	node.active = false;
	// No step comes before this check, so the page must close as soon as the node becomes
	// inactive.
	expect(open).toEqual([]);
});
