import type { Module, Problem } from "./Module";
import { namesUsedWhileLoading } from "./namesUsedWhileLoading";

type Modules = ReadonlyMap<string, Module>;

/**
 * Finds code that uses a value of another file before that file may have loaded.
 * The files of `src/Logics/` import each other in circles, so any of them may load first. While such a file loads, it
 * may use only its base class and the files of `src/Logics/Defines/`, because those import no other files of
 * `src/Logics/`.
 */
export function findEarlyUses(modules: Modules): Problem[] {
	return [...modules.values()]
		.filter(({ path }) => isInCircles(path))
		.flatMap((module) => findEarlyUsesIn(module, modules));
}

function isInCircles(path: string): boolean {
	return path.startsWith("src/Logics/") && !path.startsWith("src/Logics/Defines/");
}

function findEarlyUsesIn(module: Module, modules: Modules): Problem[] {
	const imports = module.imports.filter(({ path }) => isInCircles(path));
	const sources = new Map(imports.flatMap(({ names, path }) => names.map((name) => [name, path])));
	if (sources.size === 0) return [];

	return [...namesUsedWhileLoading(module.program)].flatMap(({ name, offset, isBase }) => {
		const source = sources.get(name);
		if (!source) return [];

		const fault = isBase ? faultOfBase(findWay(source, module.path, modules)) : EARLY;
		return fault ? [{ path: module.path, line: module.lineAt(offset), message: `${name} of ${source} ${fault}` }] : [];
	});
}

const EARLY =
	"is used while this file loads, when it can be missing. Use it inside a function, or move it to src/Logics/Defines/.";

function faultOfBase(wayBack: string[] | undefined): string | undefined {
	return (
		wayBack &&
		`is the base class here, but leads back to this file: ${wayBack.join(" → ")}. So it can be missing while this file loads. Let it reach the others through a function that the entry file sets.`
	);
}

/**
 * Returns the chain of imports that leads from one file to the other. Follows only imports that run while the files
 * load. Returns undefined if there is no such chain.
 */
function findWay(from: string, to: string, modules: Modules): string[] | undefined {
	const ways = new Map([[from, [from]]]);
	for (const [path, way] of ways) {
		if (path === to) return way;
		for (const next of modules.get(path)?.imports ?? []) {
			if (next.kind === "value" && !ways.has(next.path)) ways.set(next.path, [...way, next.path]);
		}
	}
	return undefined;
}
