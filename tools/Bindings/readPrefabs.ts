import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { NodePlan } from "@/Engine/Prefab/Plan";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { binds, ViewBinding } from "@/Engine/Prefab/ViewBinding";
import type { BoundPrefab } from "./BoundPrefab";

const files = import.meta.glob<{ default: NodePlan }>("/assets/**/*.prefab.tsx");

/** Errors in prefabs, each with the path of the prefab's file. */
export const faults: string[] = [];
export const prefabs: BoundPrefab[] = [];

new HeadlessRun(); // Some classes already use the engine while they load.
for (const [file, load] of Object.entries(files)) {
	try {
		prefabs.push(read(file, (await load()).default));
	} catch (error) {
		faults.push(`${file.slice(1)}: ${(error as Error).message}`);
	}
}

/** Returns the names and classes of the nodes and components that the prefab binds. */
function read(file: string, plan: NodePlan): BoundPrefab {
	const [, name, bundle, path] = file.match(/^\/assets\/(([^/]+)\/(.+))\.prefab\.tsx$/) as RegExpMatchArray;

	@binds(name)
	class AnyBinding extends ViewBinding {}

	const bound = new Prefab(path, bundle, plan).instantiate().getComponent(AnyBinding)?.bound ?? {};
	const fields = Object.entries(bound).map(([field, target]) => ({ field, type: target.constructor.name }));
	return { name, fields };
}
