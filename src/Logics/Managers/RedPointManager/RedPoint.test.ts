/*
 * Runs the counters and red points in a headless engine and checks how a changed counter reaches
 * the nodes. The counters are static and survive from one test to the next, so the tests use
 * different first key segments. After a change, a test must step the run before it looks at a
 * node, because the refresh waits for the next frame.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { RedPointComponent } from "./Component/RedPointComponent";
import { RedPointManager } from "./RedPointManager";

const run = new HeadlessRun();

function addRedPoint(Key: string): RedPointComponent {
	const node = new Node("red point");
	node.setParent(run.engine.scene.canvas);
	return node.addComponent(RedPointComponent, (component) => {
		component.Key = Key;
	});
}

const { UpdateRedPointValue, GetRedPointValue } = RedPointManager;

test("a counter is the sum of the counters below, unless it was set directly", async () => {
	UpdateRedPointValue("Town.5.Skill", true);
	UpdateRedPointValue("Town.6", 2);
	expect(["Town", "Town.5", "Town.5.Skill", "Town.6", "Town.7"].map(GetRedPointValue)).toEqual([3, 1, 1, 2, 0]);
	// Takes 3 from "Town" alone. Clearing "Town.5.Skill" then passes its difference of -1 up the
	// path, so "Town" ends at 0 - 1 = -1.
	UpdateRedPointValue("Town", 0);
	UpdateRedPointValue("Town.5.Skill", false);
	expect(["Town", "Town.5"].map(GetRedPointValue)).toEqual([-1, 0]);
	// Lets the planned refresh run, so that no changed keys are left over for the next test.
	await run.step();
});

test("changed counters: each red point is refreshed once, in the next frame", async () => {
	const [area, shop, other] = ["Area", "Area.Shop", "Other"].map(addRedPoint);
	expect([area, shop, other].map(({ node }) => node.active)).toEqual([false, false, false]);
	const updates: string[] = [];
	for (const one of [area, shop, other]) {
		// The manager calls `Update` on the instance, so the wrapper set below is found before the
		// class method.
		const { Update } = one;
		one.Update = () => {
			updates.push(one.Key);
			Update.call(one);
		};
	}
	// "Area" changes three times, but the set of changed keys holds it once.
	for (const key of ["Area.Shop", "Area.Gate", "Area.Wall"]) UpdateRedPointValue(key, true);
	// The counter is already 0, so the difference is 0 and the key is not marked as changed.
	UpdateRedPointValue("Other", 0);
	expect(updates).toEqual([]);
	await run.step();
	expect(updates.sort()).toEqual(["Area", "Area.Shop"]);
	expect([area, shop, other].map(({ node }) => node.active)).toEqual([true, true, false]);
	shop.node.destroy();
	UpdateRedPointValue("Area.Shop", false);
	await run.run(0.1);
	expect(updates).toEqual(["Area", "Area.Shop", "Area"]);
});

test("a key with a placeholder: the red point is registered after the placeholder was replaced", async () => {
	UpdateRedPointValue("Sign.5", true);
	const sign = addRedPoint("Sign.{id}");
	expect(run.console.texts("log")).toContain("注册红点key中含有待替换的字符:Sign.{id}");
	sign.RegisterWithId("Sign.{id}", 4);
	expect(sign.node.active).toBe(false);
	// Registering removes the red point from "Sign.4" and refreshes it at once, so no step is
	// needed here.
	sign.RegisterWithId("Sign.{id}", 5);
	expect(sign.node.active).toBe(true);
	RedPointManager.UpdateRedPointValueWithId("Sign.{id}", 5, false);
	await run.step();
	expect(sign.node.active).toBe(false);
});
