/*
 * Builds each prefab page below `resources` in a new `HeadlessRun` and expects its root to have at
 * least one child, so an empty page fails.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { NodePlan } from "@/Engine/Prefab/Plan";
import { Prefab } from "@/Engine/Prefab/Prefab";

const pages = import.meta.glob<NodePlan>("./resources/**/*.prefab.tsx", { import: "default" });

test.each(Object.entries(pages))("%s can be built", async (path, load) => {
	new HeadlessRun();
	expect(new Prefab(path, "resources", await load()).instantiate().children.length).toBeGreaterThan(0);
});
