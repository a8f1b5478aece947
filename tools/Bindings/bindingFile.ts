import type { BoundPrefab } from "./BoundPrefab";

export const WRITTEN_BY = "// Written by tools/bindings.ts";
export const FOLDERS = ["src/Logics/Windows/Behavior", "src/Logics/Windows/ItemBehavior", "src/mains/Scripts"];
const [WINDOWS, ITEMS, LAUNCH] = FOLDERS;

export interface GeneratedFile {
	path: string;
	text: string;
}

/** The class with the fields of a prefab's view binding. `moduleOf` tells where a class stands. */
export function bindingFile({ name, fields }: BoundPrefab, moduleOf: (type: string) => string): GeneratedFile {
	const [, bundle, windowName] = name.match(/^([^/]+)\/Windows\/([^/]+)$/) ?? [];
	const className = `${name.slice(name.lastIndexOf("/") + 1)}Behavior`;
	const base = windowName ? "BFW_WindowBehavior" : "BFW_ItemBehavior";
	const folder = windowName ? WINDOWS : ITEMS;
	const imports = [
		`import { ${base} } from "${moduleOf(base)}";`,
		`import { binds } from "@/Engine/Prefab/ViewBinding";`,
		...[...new Set(fields.map(({ type }) => type))].map((type) => `import type { ${type} } from "${moduleOf(type)}";`),
	];
	return {
		path: `${bundle === "main_resources" ? LAUNCH : folder}/${className}.ts`,
		text: `${WRITTEN_BY} from assets/${name}.prefab.tsx
${imports.sort(bySource).join("\n")}

@binds("${name}")
export class ${className} extends ${base} {
${fields.map(({ field, type }) => `\t${field}!: ${type};`).join("\n")}
}
`,
	};
}

function bySource(a: string, b: string): number {
	return sourceOf(a) < sourceOf(b) ? -1 : 1;
}

function sourceOf(line: string): string {
	return line.slice(line.indexOf('"'));
}
