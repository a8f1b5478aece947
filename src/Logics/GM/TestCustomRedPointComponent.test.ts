import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Node } from "@/Engine/Scene/Node";
import { RedPointComponent } from "@/Logics/Managers/RedPointManager/Component/RedPointComponent";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { TestCustomRedPointComponent } from "./TestCustomRedPointComponent";

test("badges tell the console what they would show, until the control is switched off", async () => {
	const run = new HeadlessRun();
	const [control, badge] = [new Node("control"), new Node("badge")];
	const custom = control.addComponent(TestCustomRedPointComponent);
	badge.addComponent(RedPointComponent, (component) => Object.assign(component, { Key: "Trial" }));
	badge.setParent(control);
	control.setParent(run.engine.scene.canvas);
	RedPointManager.UpdateRedPointValue("Trial", 3);
	await run.step();
	expect(run.console.texts("error").at(-1)).toBe("Trial-----3");

	custom.IsOpen = false;
	RedPointManager.UpdateRedPointValue("Trial", 0);
	await run.step();
	expect(badge.active).toBe(false);
});
