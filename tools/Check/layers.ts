import type { Module, Problem } from "./Module";

/** Layers of the code, lowest layer first. A file may import from its own layer and from lower layers. */
const LAYERS = [
	/^src\/Engine\//,
	/^src\/(Components|Core|Report|Utils|mains|[^/]+$)/,
	/^src\/Datas\//,
	/^src\/Logics\/Defines\//,
	/^src\/Logics\//,
	/^tests\//,
];

/**
 * Folders whose code is in bundles that load later. Files of lower layers may import them, but only with `import()`.
 */
const LATE_BUNDLES = /^src\/(Datas|Logics)\//;

export function findUpwardImports(modules: Iterable<Module>): Problem[] {
	return [...modules].flatMap(({ path, imports }) =>
		imports
			.filter((one) => layerOf(one.path) > layerOf(path) && !(one.kind === "dynamic" && LATE_BUNDLES.test(one.path)))
			.map((one) => ({ path, line: one.line, message: `${one.path} ${remedyFor(path, one.path)}` })),
	);
}

function layerOf(path: string): number {
	return LAYERS.findIndex((layer) => layer.test(path));
}

function remedyFor(path: string, target: string): string {
	const isBundle = LATE_BUNDLES.test(target) && !path.startsWith("src/Logics/");
	const other = isBundle ? ", or load it with import()" : "";
	return `is in a higher layer than this file, and only imports from lower layers are allowed. Move the shared code to the lower layer${other}.`;
}
