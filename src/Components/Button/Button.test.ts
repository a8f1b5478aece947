/*
 * Plays touches on buttons in a headless run and compares the clicks, scales, colours and sounds
 * that follow. Each test gets a new run and an empty click list, and `createButton` makes buttons
 * that log their name when clicked. The static fields of `Button`, such as the last release time
 * and the sound function, are not reset between tests. Times given to the run are in seconds,
 * while `Button` counts its pause in milliseconds.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { Sound } from "@/Engine/Audio/Sound";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { Button } from "./Button";
import { MoveButton } from "./MoveButton";
import { ScaleTransition } from "./Transitions/ScaleTransition";

const HALF_PRESSED = 0.05;
const LONG = 0.5;

let run: HeadlessRun;
let clicks: string[];

beforeEach(() => {
	run = new HeadlessRun();
	clicks = [];
});

function createButton(name: string, x = 0, type: new () => Button = Button): Button {
	const node = new Node(name);
	node.setSize(100, 100);
	node.x = x;
	// Set in this callback so that the effect exists when `onLoad` initialises it. `SCALE` is
	// already the default transition.
	const button = node.addComponent(type, (one) => {
		one.scale = new ScaleTransition(1.2);
	});
	node.setParent(run.engine.scene.canvas);
	button.on("click", () => clicks.push(name));
	return button;
}

/**
 * Empties the list, so each call returns only the clicks since the last call, or "" if there were
 * none.
 */
const takeClicks = () => clicks.splice(0).join();

describe("a press", () => {
	test("quick taps: the button always grows from its original size", async () => {
		const { node } = createButton("a");
		node.setScale(-1, 1);
		run.fingers.tap(node);
		await run.step(HALF_PRESSED);
		// Presses again before the first effect has ended. If the button took its scale of this
		// moment as the original, it would not end at exactly 1.2 times the first scale.
		run.fingers.press(node);
		await run.run(LONG);
		expect([node.scaleX, node.scaleY]).toEqual([-1.2, 1.2]);
		run.fingers.release();
		await run.run(LONG);
		expect([node.scaleX, node.scaleY, takeClicks()]).toEqual([-1, 1, "a,a"]);
	});

	test.each<{ why: string; end: (button: Button) => void }>([
		{ why: "the button is hidden", end: ({ node }) => Object.assign(node, { active: false }) },
		{ why: "the button is switched off", end: (button) => Object.assign(button, { Interactable: false }) },
	])("$why during a press: the button gets its normal size back and can be pressed again later", async ({ end }) => {
		const [held, other] = [createButton("held"), createButton("other", 200)];
		// Finger 0 rests beside the buttons, so that finger 1 counts as an additional finger and
		// has to pass `RecordTouchID`.
		run.fingers.press({ x: 0, y: 0 }, 0);
		run.fingers.press(held.node, 1);
		await run.run(LONG);
		end(held);
		run.fingers.release(1);
		await run.run(LONG);
		held.node.active = held.Interactable = true;
		expect([held.node.scaleX, takeClicks()]).toEqual([1, ""]);

		run.fingers.tap(other.node, 1);
		// Waits 500 ms, because an additional finger is ignored until more than 300 ms have passed
		// since the last release.
		await run.run(LONG);
		run.fingers.tap(held.node, 1);
		await run.run(LONG);
		expect([held.node.scaleX, takeClicks()]).toEqual([1, "other,held"]);
	});

	test("without a release: other buttons still work, and the next press ends the old press", async () => {
		const [lost, other] = [createButton("lost"), createButton("other", 200)];
		const { dispatch } = lost.node;
		for (const finger of [0, 1]) run.fingers.press({ x: 0, y: 0 }, finger);
		run.fingers.press(lost.node, 2);
		await run.run(LONG);
		// Swallows the release, so `sTouchId` stays 2 and the button still believes that it is
		// pressed.
		lost.node.dispatch = () => {};
		run.fingers.release(2);
		lost.node.dispatch = dispatch;

		run.fingers.release(1);
		// Finger 2 is no longer among the touches of this event, so `RecordTouchID` forgets it and
		// lets finger 1 through.
		run.fingers.tap(other.node, 1);
		expect(takeClicks()).toBe("other");
		await run.run(LONG);
		// `resetPress` first restores the scale of 1. Otherwise the effect would start from the
		// enlarged button.
		run.fingers.press(lost.node, 1);
		await run.run(LONG);
		expect(lost.node.scaleX).toBe(1.2);
	});
});

describe("several fingers", () => {
	test("the first finger can always press; the others only one at a time, and not within 300 ms after a release", async () => {
		const [a, b] = [createButton("a"), createButton("b", 200)];
		run.fingers.press(a.node, 0);
		run.fingers.press(a.node, 1);
		// Refused, because finger 1 holds `sTouchId` and is still down.
		run.fingers.tap(b.node, 2);
		expect(takeClicks()).toBe("");
		run.fingers.release(1);
		run.fingers.release(0);
		expect(takeClicks()).toBe("a,a");

		run.fingers.press({ x: 0, y: 0 }, 0);
		// A pause of exactly 300 ms is still too short. The refused tap does not restart the
		// pause, so one more millisecond is enough.
		await run.step(0.3);
		run.fingers.tap(b.node, 1);
		expect(takeClicks()).toBe("");
		await run.step(0.001);
		run.fingers.tap(b.node, 1);
		expect(takeClicks()).toBe("b");
	});

	test("all fingers can press a button with `isSingle` switched off", () => {
		const button = createButton("a");
		button.isSingle = false;
		for (const finger of [0, 1, 2]) run.fingers.press(button.node, finger);
		for (const finger of [0, 1, 2]) run.fingers.release(finger);
		expect(takeClicks()).toBe("a,a,a");
	});
});

test("a button that cannot be pressed is grey, and its parent nodes get no touches from it", () => {
	const button = createButton("a");
	const icon = new Node("icon").addComponent(Sprite);
	icon.node.setParent(button.node);
	const words = new Node("words").addComponent(Label);
	words.node.setParent(button.node);
	words.outline = { width: 3, color: 0x2c7a3f };
	run.engine.scene.canvas.on("touch-end", () => clicks.push("canvas"));
	// The outline must be set before this line, because the button notes the old colour when it
	// turns grey and restores it later.
	button.Interactable = false;
	run.fingers.tap(button.node);
	expect([takeClicks(), icon.material, words.outline.color]).toEqual(["", "sprite-gray", 0x5a5148]);
	button.Interactable = true;
	run.fingers.tap(button.node);
	expect([takeClicks(), icon.material, words.outline.color]).toEqual(["a,canvas", "sprite-normal", 0x2c7a3f]);
});

test("the button plays its sound at the release, but not if the finger has left the button", () => {
	const sounds: string[] = [];
	Button.RegisterPlayAudioFunc((name) => sounds.push(name));
	Button.SetDefaultAudioClip(null, new Sound("Audios/tap_screen", { seconds: 0.1 } as Sound["source"]));
	const { node } = createButton("a");
	run.fingers.tap(node);
	run.fingers.press(node);
	// Only the first of the two presses ends over the button, so the list holds one name.
	run.fingers.moveTo({ x: 0, y: 0 });
	run.fingers.release();
	expect(sounds).toEqual(["tap_screen"]);
});

test("a dragged button is not clicked and stays within the screen", () => {
	const { node } = createButton("a", 0, MoveButton);
	const drag = (x: number) => {
		run.fingers.press(node);
		// The canvas origin is at (375, 667) on the screen, so the finger ends `x` units to the
		// right of the node's centre.
		run.fingers.moveTo({ x: 375 + node.x + x, y: 667 });
		run.fingers.release();
	};
	drag(4);
	expect([node.x, takeClicks()]).toEqual([4, "a"]);
	drag(5);
	expect([node.x, takeClicks()]).toEqual([9, ""]);
	// The target 9 + 400 = 409 lies beyond the right edge at 375. The button stays at 9 and does
	// not move up to the edge.
	drag(400);
	expect(node.x).toBe(9);
});
