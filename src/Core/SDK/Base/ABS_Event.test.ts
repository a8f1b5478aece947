/*
 * Checks the order, removal and timing of the show and hide handlers, using `WebEvent` as the
 * concrete event part. Handlers made by `handler` write their names to `calls`, and `run` plays
 * the application that is shown or hidden. The event part subscribes in its constructor, so
 * `beforeEach` creates it after the run.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { WebEvent } from "../Webs/Common/WebEvent";

let run: HeadlessRun;
let event: WebEvent;
let calls: string[];

beforeEach(() => {
	run = new HeadlessRun();
	event = new WebEvent();
	calls = [];
});

/**
 * Returns a new function each time, so two handlers with the same name still count as different
 * ones.
 */
const handler = (name: string) => (options?: string) => void calls.push(options ? `${name} ${options}` : name);

test("handlers run target by target; a target keeps its position even if its handlers are removed one by one", async () => {
	const [model, step] = [{}, {}];
	const [a, b, c] = ["a", "b", "c"].map(handler);
	event.OnHide(a, model);
	// The same handler for the same target is ignored, so `model` contributes one "a".
	event.OnHide(a, model);
	event.OnHide(b, step);
	event.OnHide(a, step);
	await run.hide(0);
	expect(calls.splice(0)).toEqual(["a", "b", "a"]);

	// Leaves an empty list for `model` in the map. That keeps its first place, so `c` runs before
	// the handlers of `step`.
	event.OffHide(a, model);
	event.OnHide(c, model);
	event.OffHide(handler("another handler"), step);
	await run.hide(0);
	expect(calls.splice(0)).toEqual(["c", "b", "a"]);

	// Removes the whole entry, so adding `model` again puts it last.
	event.OffHide(model);
	event.OnHide(c, model);
	await run.hide(0);
	expect(calls.splice(0)).toEqual(["b", "a", "c"]);

	event.OffHide();
	await run.hide(0);
	expect(calls).toEqual([]);
});

test("show handlers wait for the handlers of `OnBeforeShow`", async () => {
	event.OnBeforeShow(async () => {
		await run.engine.waits.wait(1);
		calls.push("the clock is correct");
	});
	event.OnShow(handler("login"));
	run.show("options");
	await run.run(0.9);
	expect(calls).toEqual([]);
	await run.run(0.2);
	expect(calls).toEqual(["the clock is correct", "login options"]);
});

test("show handlers run after the show event, and do not run if a handler of `OnBeforeShow` fails", async () => {
	event.OnShow(() => {
		throw new Error("this error must not stop the other handlers");
	});
	event.OnShow(handler("login"));
	run.show();
	// `TriggerShowEvent` awaits even when there is nothing to wait for, so no show handler has run
	// yet.
	expect(calls).toEqual([]);
	await run.step();
	expect(calls.splice(0)).toEqual(["login"]);

	event.OnBeforeShow(() => Promise.reject(new Error("no network")));
	run.show();
	await run.step();
	expect(calls).toEqual([]);
	// One error comes from the throwing handler in the first show, the other from the rejected
	// promise in the second.
	expect(run.console.texts("error")).toHaveLength(2);
});

test("only the newest event part receives the application's events", async () => {
	event.OnHide(handler("old"));
	new WebEvent().OnHide(handler("new"));
	await run.hide(0);
	expect(calls).toEqual(["new"]);
});
