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

const says = (name: string) => (options?: string) => void calls.push(options ? `${name} ${options}` : name);

test("targets have their turns in the order in which they came, also after all of theirs were taken off one by one", async () => {
	const [model, step] = [{}, {}];
	const [a, b, c] = ["a", "b", "c"].map(says);
	event.OnHide(a, model);
	event.OnHide(a, model);
	event.OnHide(b, step);
	event.OnHide(a, step);
	await run.hide(0);
	expect(calls.splice(0)).toEqual(["a", "b", "a"]);

	event.OffHide(a, model);
	event.OnHide(c, model);
	event.OffHide(says("a stranger"), step);
	await run.hide(0);
	expect(calls.splice(0)).toEqual(["c", "b", "a"]);

	event.OffHide(model);
	event.OnHide(c, model);
	await run.hide(0);
	expect(calls.splice(0)).toEqual(["b", "a", "c"]);

	event.OffHide();
	await run.hide(0);
	expect(calls).toEqual([]);
});

test("show handlers wait until the clock is right again", async () => {
	event.OnBeforeShow(async () => {
		await run.engine.waits.wait(1);
		calls.push("the clock is right");
	});
	event.OnShow(says("login"));
	run.show("options");
	await run.run(0.9);
	expect(calls).toEqual([]);
	await run.run(0.2);
	expect(calls).toEqual(["the clock is right", "login options"]);
});

test("without anything to wait for they still come later than the notice; a failure before keeps them away", async () => {
	event.OnShow(() => {
		throw new Error("must not keep the others from their turn");
	});
	event.OnShow(says("login"));
	run.show();
	expect(calls).toEqual([]);
	await run.step();
	expect(calls.splice(0)).toEqual(["login"]);

	event.OnBeforeShow(() => Promise.reject(new Error("no network")));
	run.show();
	await run.step();
	expect(calls).toEqual([]);
	expect(run.console.texts("error")).toHaveLength(2);
});

test("the part that was made last hears the application", async () => {
	event.OnHide(says("old"));
	new WebEvent().OnHide(says("new"));
	await run.hide(0);
	expect(calls).toEqual(["new"]);
});
