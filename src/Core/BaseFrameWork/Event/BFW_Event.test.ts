import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_Event } from "./BFW_Event";

let run: HeadlessRun;
let bus: BFW_Event;
let heard: string[];

beforeEach(() => {
	run = new HeadlessRun();
	bus = new BFW_Event();
	bus.OnInit();
	heard = [];
});

const note = (name: string) => (value?: unknown) => heard.push(value === undefined ? name : `${name} ${value}`);
const take = () => heard.splice(0);

describe("a deferred event", () => {
	test("comes in the next frame, once a key, with the latest arguments, in the order of the first calls", async () => {
		bus.On("a", note("a"));
		bus.On("b", note("b"));
		bus.Emit("a", 1);
		bus.Emit("b", 2);
		bus.Emit("a", 3);
		expect(take()).toEqual([]);
		await run.step();
		expect(take()).toEqual(["a 3", "b 2"]);
	});

	test("sent by its own listener waits for the frame after, and one whose listener throws can be sent again", async () => {
		bus.Once("a", () => {
			bus.Emit("a", "again");
			throw new Error("no");
		});
		bus.On("a", note("a"));
		bus.Emit("a", "first");
		await run.step();
		expect(take()).toEqual(["a first"]);
		await run.step();
		expect(take()).toEqual(["a again"]);
		expect(run.console.texts("error")).toEqual(["[Engine] a listener of event <a> failed: no"]);
	});

	test("never comes once the bus has been disposed of", async () => {
		bus.On("a", note("a"));
		bus.Emit("a");
		bus.OnDispose();
		await run.step();
		expect(take()).toEqual([]);
	});
});

describe("listeners", () => {
	const [first, second] = [{ name: "first" }, { name: "second" }];

	test("run target by target; a pair counts once and keeps being what it was first", () => {
		const again = note("again");
		bus.On("a", note("1"), first);
		bus.On("a", note("2"), second);
		bus.On("a", again, first);
		bus.Once("a", again, first);
		bus.EmitInCurFrame("a");
		bus.EmitInCurFrame("a");
		expect(take()).toEqual(["1", "again", "2", "1", "again", "2"]);
		expect(bus.ListenerCount("a")).toBe(3);
	});

	test.each([
		{
			why: "itself: nobody is passed over",
			act: (self: () => void) => bus.Off("a", self, first),
			expected: ["self", "1", "2"],
		},
		{ why: "a later target: it is not called", act: () => bus.OffTarget(second), expected: ["self", "1"] },
		{
			why: "its own target, which then joins anew at the end",
			act: () => {
				bus.OffTarget(first);
				bus.On("a", note("new"), first);
			},
			expected: ["self", "2", "new"],
		},
	])("may take off $why", ({ act, expected }) => {
		const self = () => {
			heard.push("self");
			act(self);
		};
		bus.On("a", self, first);
		bus.On("a", note("1"), first);
		bus.On("a", note("2"), second);
		bus.EmitInCurFrame("a");
		expect(take()).toEqual(expected);
	});

	test("1 and the text 1 are different keys", () => {
		bus.On(1, note("number"));
		bus.On("1", note("text"));
		bus.EmitInCurFrame("1");
		expect(take()).toEqual(["text"]);
	});
});
