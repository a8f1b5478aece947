/*
 * Checks the event bus in its two ways of delivery: `Emit` waits for the next frame of the
 * headless engine, while `EmitInCurFrame` calls the listeners before it returns. Listeners made by
 * `listener` write their name and argument into `calls`, and the tests compare this record with
 * the expected order.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_Event } from "./BFW_Event";

let run: HeadlessRun;
let bus: BFW_Event;
let calls: string[];

beforeEach(() => {
	run = new HeadlessRun();
	bus = new BFW_Event();
	bus.OnInit();
	calls = [];
});

const listener = (name: string) => (value?: unknown) => calls.push(value === undefined ? name : `${name} ${value}`);
/**
 * Empties the record as well, so each check sees only the calls since the previous one.
 */
const takeCalls = () => calls.splice(0);

describe("a deferred event", () => {
	test("is delivered once, in the next frame, with the latest arguments, in the order of the first calls", async () => {
		bus.On("a", listener("a"));
		bus.On("b", listener("b"));
		bus.Emit("a", 1);
		bus.Emit("b", 2);
		bus.Emit("a", 3);
		expect(takeCalls()).toEqual([]);
		await run.step();
		// The second `Emit` of "a" replaces the argument 1 with 3 but keeps the place of "a"
		// before "b".
		expect(takeCalls()).toEqual(["a 3", "b 2"]);
	});

	test("emitted again by its own listener: delivered again one frame later, even if the listener throws", async () => {
		// This listener is registered first, so its error would show if it kept the next listener
		// from being called. The single logged error also shows that it does not run for the
		// second delivery.
		bus.Once("a", () => {
			bus.Emit("a", "again");
			throw new Error("no");
		});
		bus.On("a", listener("a"));
		bus.Emit("a", "first");
		await run.step();
		expect(takeCalls()).toEqual(["a first"]);
		await run.step();
		expect(takeCalls()).toEqual(["a again"]);
		expect(run.console.texts("error")).toEqual(["[Engine] a listener of event <a> failed: no"]);
	});

	test("is not delivered after `OnDispose`", async () => {
		bus.On("a", listener("a"));
		bus.Emit("a");
		bus.OnDispose();
		await run.step();
		expect(takeCalls()).toEqual([]);
	});
});

describe("listeners", () => {
	const [first, second] = [{ name: "first" }, { name: "second" }];

	test("are called target by target; adding the same listener again changes nothing", () => {
		const again = listener("again");
		bus.On("a", listener("1"), first);
		bus.On("a", listener("2"), second);
		bus.On("a", again, first);
		// The listener is already registered with `On` for this target, so `Once` must not turn it
		// into a one-time listener: the second emission still calls it.
		bus.Once("a", again, first);
		bus.EmitInCurFrame("a");
		bus.EmitInCurFrame("a");
		// "again" comes before "2" although it was added later, because its target `first` was
		// registered before `second`.
		expect(takeCalls()).toEqual(["1", "again", "2", "1", "again", "2"]);
		expect(bus.ListenerCount("a")).toBe(3);
	});

	test.each([
		{
			why: "itself: the next listener is still called",
			act: (self: () => void) => bus.Off("a", self, first),
			expected: ["self", "1", "2"],
		},
		{ why: "a later target: its listeners are not called", act: () => bus.OffTarget(second), expected: ["self", "1"] },
		{
			why: "its own target, and add a new listener: the new listener is called last",
			act: () => {
				// Removing the target also gives up its place in the order. The listener added
				// next therefore comes after those of `second`, but still within the same
				// emission.
				bus.OffTarget(first);
				bus.On("a", listener("new"), first);
			},
			expected: ["self", "2", "new"],
		},
	])("can remove $why", ({ act, expected }) => {
		const self = () => {
			calls.push("self");
			act(self);
		};
		bus.On("a", self, first);
		bus.On("a", listener("1"), first);
		bus.On("a", listener("2"), second);
		bus.EmitInCurFrame("a");
		expect(takeCalls()).toEqual(expected);
	});

	test("the number 1 and the text '1' are different keys", () => {
		bus.On(1, listener("number"));
		bus.On("1", listener("text"));
		bus.EmitInCurFrame("1");
		expect(takeCalls()).toEqual(["text"]);
	});
});
