import type { Module, Problem } from "./Module";
import { namesUsedWhileLoading } from "./namesUsedWhileLoading";

type Modules = ReadonlyMap<string, Module>;

/**
 * Returns the places where a file uses a value of another file that may not have loaded yet.
 * The files of `src/Logics/` import each other in circles, so any of them can load first. While such a file loads, it
 * may use the others only as base classes. It may always use the files of `src/Logics/Defines/`.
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

		const fault = isBase ? faultOfBase(findImportChain(source, module.path, modules)) : NOT_LOADED_YET;
		return fault ? [{ path: module.path, line: module.lineAt(offset), message: `${name} of ${source} ${fault}` }] : [];
	});
}

const NOT_LOADED_YET =
	"is used while this file loads, but may not be loaded yet. Use it inside a function, or move it to src/Logics/Defines/.";

function faultOfBase(chain: string[] | undefined): string | undefined {
	return (
		chain &&
		`is a base class here, but also imports this file: ${chain.join(" → ")}. The base class may then not be loaded yet. Remove one of these imports: the entry file can give the base class a function in its place.`
	);
}

/**
 * Returns the chain of imports that leads from one file to the other. Follows only imports that run while the files
 * load. Returns undefined if there is no such chain.
 */
function findImportChain(from: string, to: string, modules: Modules): string[] | undefined {
	const chains = new Map([[from, [from]]]);
	for (const [path, chain] of chains) {
		if (path === to) return chain;
		for (const next of modules.get(path)?.imports ?? []) {
			if (next.kind === "value" && !chains.has(next.path)) chains.set(next.path, [...chain, next.path]);
		}
	}
	return undefined;
}
