import type { Module, Problem } from "./Module";
import { namesUsedWhileLoading } from "./namesUsedWhileLoading";

type Modules = ReadonlyMap<string, Module>;

/**
 * Returns the places where a file of `src/Logics/` uses an imported value too early. These files import each other in
 * circles, so the imported file may not have loaded yet.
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
 * Returns the chain of imports from one file to the other. Ignores `import type` and `import()`. Returns undefined if
 * there is no chain.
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
