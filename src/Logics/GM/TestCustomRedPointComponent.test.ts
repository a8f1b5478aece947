/*
 * Checks that a control placed above a red point in the scene diverts its updates to the error log
 * while it is open. The same counter is changed twice, first with the control open and then with
 * it closed, and each change is read after one step.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { TestCustomRedPointComponent } from "./TestCustomRedPointComponent";

test("red points log their counters instead of changing, until the control is turned off", async () => {
	const run = new HeadlessRun();
	const [control, redPoint] = [new Node("control"), new Node("red point")];
	const custom = control.addComponent(TestCustomRedPointComponent);
	redPoint.addComponent(RedPointComponent, (component) => Object.assign(component, { Key: "Trial" }));
	redPoint.setParent(control);
	control.setParent(run.engine.scene.canvas);
	RedPointManager.UpdateRedPointValue("Trial", 3);
	await run.step();
	// The line holds the key, five dashes and the counter.
	expect(run.console.texts("error").at(-1)).toBe("Trial-----3");

	custom.IsOpen = false;
	RedPointManager.UpdateRedPointValue("Trial", 0);
	// With the control closed, a counter of 0 hides the node.
	await run.step();
	expect(redPoint.active).toBe(false);
});
