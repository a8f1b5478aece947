/*
 * Checks how a `VM` reports changes of its value to bound callbacks, labels and nodes. Each test
 * creates a VM, binds through `BeginBind` and `EndBind`, changes the value and compares what
 * `addValue` collected in the shared `values` list. Callbacks without `Sync` wait for
 * `run.step()`, so those tests must await a step before they look at the results. `beforeEach`
 * replaces both the run and the list, which keeps the tests independent.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import { MVVM } from "../QKL_MVVM";

interface Car {
	id: number;
	tags?: string[];
}

let run: HeadlessRun;
let values: unknown[];

beforeEach(() => {
	run = new HeadlessRun();
	values = [];
});

/**
 * Takes only the first argument, so the old value and the options that a callback also receives
 * are not recorded.
 */
const addValue = (value: unknown) => values.push(value);
/**
 * Empties the list while returning its content, so the next check sees only the calls made since
 * this one.
 */
const takeValues = () => values.splice(0);

describe("a bound list", () => {
	// The rows with `false` set the limits: equal values cause no call, and a plain index
	// assignment goes unnoticed, which is why `MVVM.Set` exists.
	test.each<[what: string, isCalled: boolean, change: (cars: Car[]) => void]>([
		["a new item", true, (cars) => cars.push({ id: 3 })],
		["another order", true, (cars) => cars.reverse()],
		["a field of an item", true, (cars) => Object.assign(cars[0], { id: 5 })],
		["a list inside an item", true, (cars) => cars[0].tags?.push("red")],
		["a new field set with `MVVM.Set`", true, (cars) => MVVM.Set(cars[1], "tags", [])],
		["a deleted field", true, (cars) => MVVM.Del(cars[0], "tags")],
		["an index set with `MVVM.Set`", true, (cars) => MVVM.Set(cars, 0, { id: 7 })],
		["a field set to the same value", false, (cars) => Object.assign(cars[0], { id: 1 })],
		["sorting a list that is already sorted", false, (cars) => cars.sort((a, b) => a.id - b.id)],
		["an index set without `MVVM.Set`", false, (cars) => Object.assign(cars, { 0: { id: 7 } })],
	])("%s calls the callback: %s", async (_what, isCalled, change) => {
		// The `true` makes the VM active from the start. Without it, changes would not be
		// reported.
		const cars = new MVVM.VM<Car[]>([{ id: 1, tags: [] }, { id: 2 }], true);
		cars.BeginBind().AddCallback(addValue).EndBind();
		change(cars.Value);
		await run.step();
		expect(values).toEqual(isCalled ? [cars.Value] : []);
	});

	test("several changes in one frame cause one callback, with copies of the new and the old value", async () => {
		const cars = new MVVM.VM<Car[]>([], true);
		cars
			.BeginBind()
			.AddCallback((now: Car[], before: Car[]) => values.push([before.length, now.length]))
			.AddCallback(addValue)
			.EndBind();
		for (let id = 0; id < 10; id++) cars.Value.push({ id });
		expect(takeValues()).toEqual([]);
		await run.step();
		// Each callback has its own watcher and they run in the order they were added, so the
		// lengths come before the copy.
		const [lengths, copy] = takeValues() as [number[], Car[]];
		expect(lengths).toEqual([0, 10]);
		// Changes the live item after the callback ran. The recorded copy must keep id 9, and the
		// change itself must cause the next report, with 10 items before and after.
		cars.Value[9].id = 99;
		expect(copy[9].id).toBe(9);
		await run.step();
		expect(takeValues()[0]).toEqual([10, 10]);
	});
});

test("a watched table row keeps its JSON text and its keys, and can be used as before", () => {
	// JavaScript lists the integer-like key "10" before the others, so the comparison also covers
	// that order. The nested list, the null and the frozen object beside the row must all survive
	// the watching too.
	const row = { id: 3, "10": "ten", price: [5, 10], extra: null, quality: { name: "好" } };
	const [text, keys] = [JSON.stringify(row), Object.keys(row)];
	const value = new MVVM.VM([{ row, frozen: Object.freeze({ id: 1 }) }], true);
	value.BeginBind().AddCallback(addValue).Run().Sync().EndBind();
	expect([JSON.stringify(row), Object.keys(row)]).toEqual([text, keys]);
	expect({ ...row, price: row.price.map((price) => price * 2) }).toEqual({ ...JSON.parse(text), price: [10, 20] });
	// Writes through the original reference, not through `value.Value`. `Run` caused the first
	// call and `Sync` makes this write cause the second one without a step.
	row.quality.name = "很好";
	expect(values).toHaveLength(2);
});

test("watchers run in the order of their creation, even if they are added to the queue during the run", async () => {
	const [early, late] = [new MVVM.VM(0, true), new MVVM.VM(0, true)];
	const name = (text: string) => () => addValue(text);
	early.BeginBind().AddCallback(name("early")).EndBind();
	// The first callback of `late` changes `early` while the queue is running. The watcher of
	// `early` was created before both watchers of `late`, so it must run next, ahead of the
	// callback that records "late".
	late
		.BeginBind()
		.AddCallback((value) => {
			addValue("changes the early one");
			early.Value = value;
		})
		.AddCallback(name("late"))
		.EndBind();
	late.Value = 1;
	await run.step();
	expect(values).toEqual(["changes the early one", "early", "late"]);
});

test.each([
	["called immediately", true],
	["called later", false],
])("callbacks that change each other's values end with an error: %s", async (_when, isSync) => {
	const [left, right, other] = [0, 0, 0].map((value) => new MVVM.VM(value, true));
	const bind = (from: MVVM.VM<number>, to: MVVM.VM<number>) => {
		// Writes one more than it received, so the two values never settle: 1 on the left gives 2
		// on the right, then 3 on the left, and so on.
		const binder = from.BeginBind().AddCallback((value: number) => {
			to.Value = value + 1;
		});
		(isSync ? binder.Sync() : binder).EndBind();
	};
	bind(left, right);
	bind(right, left);
	other.BeginBind().AddCallback(addValue).EndBind();
	left.Value = 1;
	other.Value = 1;
	await run.step();
	expect(run.console.texts("error")).toEqual([expect.stringContaining("互相改变")]);
	expect(takeValues()).toEqual([1]);

	// A further change must still arrive, which shows that the stopped loop does not block later
	// runs.
	other.Value = 2;
	await run.step();
	expect(takeValues()).toEqual([2]);
});

test("a callback that throws does not stop the others", async () => {
	const value = new MVVM.VM(0, true);
	const fail = () => {
		throw new Error("no");
	};
	value.BeginBind().AddCallback(fail).AddCallback(addValue).EndBind();
	value.Value = 1;
	await run.step();
	expect(values).toEqual([1]);
	expect(run.console.texts("error")).toEqual([expect.stringContaining("错误信息:\n no")]);
});

test("a window's copy calls nothing while it is inactive, and reports the current value when it is activated", async () => {
	const model = new MVVM.VM("old", true);
	const copy = model.Copy();
	// `Copy` shares the value but starts inactive, so the change below is stored without a call.
	copy.BeginBind().AddCallback(addValue).EndBind();
	model.Value = "while closed";
	await run.step();
	expect(takeValues()).toEqual([]);

	copy.Active(true);
	// The activation and this change fall into the same step and together cause one call, not two.
	model.Value = "now";
	await run.step();
	expect(takeValues()).toEqual(["now"]);

	copy.Active(true);
	// Switching off before the step must also cancel the report that the activation requested.
	copy.Active(false);
	await run.step();
	expect(takeValues()).toEqual([]);
});

// `valueAtPath` checks a value before reading a field from it. So "hero.level" gives the 0 itself,
// while "hero.level.next" stops at that falsy 0 and gives null. The getter that throws also ends
// as null, because `readOrNull` catches the error.
test.each([
	["hero.name", "Li"],
	["hero.level", 0],
	["hero.level.next", null],
	["missing.name", null],
	[({ hero }: { hero: { name: string } }) => hero.name.length, 2],
	[
		() => {
			throw new Error("no");
		},
		null,
	],
])("binding to %s reads %j", (source, expected) => {
	// This VM is inactive, yet `Run` must still deliver the value once.
	const value = new MVVM.VM({ hero: { name: "Li", level: 0 } });
	value.BeginBind(source).AddCallback(addValue).Run().Sync().EndBind();
	expect(values).toEqual([expected]);
});

test("labels show numbers with the requested rounding; a node is visible only while the value is true", () => {
	const [plain, fixed] = [new Node(), new Node()].map((node) => node.addComponent(Label));
	const number = new MVVM.VM<number | null>(2.5, true);
	// `Floor` and `Round` set the same field, so the last call wins: 2.5 becomes 3, not 2.
	number.BeginBind().AddComponent(plain).Floor().Round().Run().Sync().EndBind();
	number.BeginBind().AddComponent(fixed).DecimalPlaces(2).Run().Sync().EndBind();
	expect([plain.text, fixed.text]).toEqual(["3", "2.50"]);
	number.Value = null;
	expect([plain.text, fixed.text]).toEqual(["", ""]);

	const node = new Node();
	const isShown = new MVVM.VM<unknown>(false);
	isShown.BeginBind().AddComponent(node).Run().Sync().EndBind();
	expect(node.active).toBe(false);
});
