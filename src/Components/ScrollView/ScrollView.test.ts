/*
 * Drives real scroll views with a simulated finger and wheel to check which of two nested views
 * reacts. Each nested test starts with a fresh run, a vertical outer view and a horizontal inner
 * view with a button. Touch and wheel events take effect at once, while gliding needs frames, so
 * tests that involve gliding must await the run.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { box } from "@/Engine/Headless/box";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";
import { Button } from "../Button/Button";
import { ScrollView } from "./ScrollView";

let run: HeadlessRun;

beforeEach(() => {
	run = new HeadlessRun();
});

function scrollView(parent: Node, content: { width: number; height: number }, direction: "vertical" | "horizontal") {
	const node = box(direction, parent, 300, direction === "vertical" ? 600 : 100);
	const inside = box("content", node, content.width, content.height);
	const view = node.addComponent(ScrollView, (one) => {
		Object.assign(one, { content: inside, vertical: direction === "vertical", horizontal: direction === "horizontal" });
	});
	// Starting in the middle leaves room to scroll both ways: 700 of 1400 units for the outer
	// view, 300 of 600 for the inner one. It also puts the button at x 0 of the inner view.
	view.scrollToRelative(0.5, 0.5);
	return view;
}

describe("a list in a list", () => {
	let outer: ScrollView;
	let inner: ScrollView;
	let taps: string[];

	beforeEach(() => {
		outer = scrollView(run.engine.scene.canvas, { width: 300, height: 2000 }, "vertical");
		inner = scrollView(outer.content as Node, { width: 900, height: 100 }, "horizontal");
		const button = box("button", inner.content as Node, 60, 60).addComponent(Button);
		taps = [];
		button.on("click", () => taps.push("tap"));
	});

	/**
	 * Drags from a point inside the inner list. Returns how far the outer list has scrolled down, and the inner list
	 * sideways.
	 */
	const drag = async (from: { x: number; y: number }, by: { x: number; y: number }) => {
		const before = [outer.offset.y, inner.offset.x];
		const start = toWorld(inner.node, from);
		run.fingers.press(start);
		for (let step = 1; step <= 20; step++) {
			run.fingers.moveTo({ x: start.x + (by.x * step) / 20, y: start.y + (by.y * step) / 20 });
			await run.step();
		}
		// Measured before the release, so only the movement under the finger counts.
		const moved = [outer.offset.y - before[0], inner.offset.x - before[1]].map(Math.round);
		await run.run(0.3); // Holds the finger still. Otherwise the lists would glide on after the release.
		run.fingers.release();
		await run.run(1);
		return moved;
	};

	test.each([
		{ where: "on a button", x: 0 },
		{ where: "beside the buttons", x: 100 },
	])("a drag $where: its direction decides which list scrolls", async ({ x }) => {
		const [down, across] = await drag({ x, y: 0 }, { x: 100, y: 20 });
		// Not exactly 0, because the outer view also follows the finger until the drag is long
		// enough to decide its direction. It moves 1 unit per step here.
		expect(Math.abs(down)).toBeLessThanOrEqual(2);
		expect(across).toBe(100);
		// The first drag took the button along to x 100. The second drag therefore starts beside
		// the button if the first began on it, and the other way round.
		const [alongNow, acrossNow] = await drag({ x: x ? 100 : -100, y: 0 }, { x: 20, y: 100 });
		expect(alongNow).toBe(100);
		expect(Math.abs(acrossNow)).toBeLessThanOrEqual(2);
		expect(taps).toEqual([]);
	});

	// With equal distances, both views would accept the drag. The outer view decides first and
	// stops the event. The inner view can follow one step of 5 units before that, but not two.
	test("a drag at 45 degrees scrolls the outer list", async () => {
		const [down, across] = await drag({ x: 100, y: 0 }, { x: 100, y: 100 });
		expect(down).toBe(100);
		expect(across).toBeLessThan(10);
	});

	test("the mouse wheel scrolls the list that can scroll in the wheel's direction", () => {
		const turn = (x: number, y: number) => {
			run.engine.touches.wheel(toWorld(inner.node, { x: 100, y: 0 }), { x, y });
			return [outer.offset.y, inner.offset.x].map(Math.round);
		};
		// A turn by 0 only reads the offsets at the start. Both later results are compared with
		// them, so the 50 units of the first turn must remain after the second.
		const [down, across] = turn(0, 0);
		expect(turn(0, 50)).toEqual([down + 50, across]);
		expect(turn(30, 0)).toEqual([down + 50, across + 30]);
	});

	test("a small slip of the finger is still a tap; a drag that returns to the button is not", () => {
		const button = toWorld(inner.node, { x: 0, y: 0 });
		run.fingers.press(button);
		run.fingers.moveTo({ x: button.x + 5, y: button.y - 4 });
		run.fingers.release();
		expect(taps).toEqual(["tap"]);

		// The finger ends exactly where it began, so the distance at the release cannot rule out a
		// tap. The drag must have cancelled the button's touch on the way.
		run.fingers.press(button);
		run.fingers.moveTo({ x: button.x + 20, y: button.y });
		run.fingers.moveTo(button);
		run.fingers.release();
		expect(taps).toEqual(["tap"]);
	});

	test("a tap on a gliding list only stops the list", async () => {
		// The glide is still under way after 0.1 seconds. The touch then makes the outer view
		// claim the finger, so the release never reaches the button under it.
		outer.scrollToRelative(0, 0.4, 1);
		await run.run(0.1);
		run.fingers.tap(inner.node);
		const { y } = outer.offset;
		await run.run(0.5);
		expect([outer.offset.y, taps]).toEqual([y, []]);
	});
});

test("content that leaves a gap at one side scrolls back when the view appears", () => {
	const view = scrollView(run.engine.scene.canvas, { width: 300, height: 2000 }, "vertical");
	view.node.active = false;
	// Puts the top of the content 300 units below the top of the view. Enabling the view again
	// must close this gap.
	(view.content as Node).y = -1000;
	view.node.active = true;
	expect(view.offset.y).toBe(0);
});
