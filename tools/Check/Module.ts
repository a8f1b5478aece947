import { posix } from "node:path";
import { type ESTree, parseSync } from "vite";

/** Source file and its imports from this repository. Paths are relative to the repository: "src/Core/BFW.ts". */
export interface Module {
	path: string;
	imports: Import[];
	/** Syntax tree of the file. The first access is slow, because it builds the tree. */
	readonly program: ESTree.Program;
	lineAt(offset: number): number;
}

export interface Import {
	path: string;
	/** "type" means `import type` or `export type`, "dynamic" means `import()`, and "value" means any other import. */
	kind: "value" | "type" | "dynamic";
	/** Names that the importing module gives to the imported values. */
	names: string[];
	line: number;
}

/** Place that breaks a rule. The message says what is wrong and how to correct it. */
export interface Problem {
	path: string;
	line: number;
	message: string;
}

export type Sources = ReadonlyMap<string, string>;

export function readModules(sources: Sources): Map<string, Module> {
	return new Map([...sources].map(([path, text]) => [path, readModule(path, text, sources)]));
}

function readModule(path: string, text: string, sources: Sources): Module {
	const parsed = parseSync(path, text);
	const imports: Import[] = [];
	const lineAt = (offset: number) => text.slice(0, offset).split("\n").length;
	const add = (specifier: string, offset: number, rest: Pick<Import, "kind" | "names">) => {
		const target = findFile(path, specifier, sources);
		if (target) imports.push({ path: target, line: lineAt(offset), ...rest });
	};
	const kindAt = (offset: number) => (/^(im|ex)port\s+type\b/.test(text.slice(offset)) ? "type" : "value");

	for (const { moduleRequest, start, entries } of parsed.module.staticImports) {
		const names = entries.filter((entry) => !entry.isType).map((entry) => entry.localName.value);
		add(moduleRequest.value, start, { kind: kindAt(start), names });
	}
	for (const { start, entries } of parsed.module.staticExports) {
		const source = entries[0]?.moduleRequest;
		if (source) add(source.value, start, { kind: kindAt(start), names: [] });
	}
	for (const { start, moduleRequest } of parsed.module.dynamicImports) {
		const specifier = text.slice(moduleRequest.start + 1, moduleRequest.end - 1);
		add(specifier, start, { kind: "dynamic", names: [] });
	}
	return {
		path,
		imports,
		lineAt,
		get program() {
			return parsed.program;
		},
	};
}

function findFile(from: string, specifier: string, sources: Sources): string | undefined {
	if (specifier.startsWith("@tests/")) return specifier.slice(1);
	if (!/^(\.|@\/)/.test(specifier)) return undefined;

	const path = specifier.startsWith("@/") ? `src/${specifier.slice(2)}` : posix.join(posix.dirname(from), specifier);
	return ["", ".ts", ".tsx", "/index.ts"].map((ending) => path + ending).find((file) => sources.has(file));
}
