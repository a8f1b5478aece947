import type { BoundPrefab } from "./BoundPrefab";

export const WRITTEN_BY = "// Written by tools/bindings.ts";
export const FOLDERS = ["src/Logics/Windows/Behavior", "src/Logics/Windows/ItemBehavior", "src/mains/Scripts"];
const [WINDOWS, ITEMS, LAUNCH] = FOLDERS;

export interface GeneratedFile {
	path: string;
	text: string;
}

/** Returns the source file for the class that holds a prefab's bound nodes and components. */
export function bindingFile({ name, fields }: BoundPrefab, moduleOf: (type: string) => string): GeneratedFile {
	const [, bundle, windowName] = name.match(/^([^/]+)\/Windows\/([^/]+)$/) ?? [];
	const isLaunch = bundle === "main_resources";
	const className = `${name.slice(name.lastIndexOf("/") + 1)}Behavior`;
	const base = windowName ? "BFW_WindowBehavior" : "BFW_ItemBehavior";
	const types = [...new Set(fields.map(({ type }) => type))];
	const imports = [
		`import { ${base} } from "${moduleOf(base)}";`,
		`import { binds } from "@/Engine/Prefab/ViewBinding";`,
		...types.map((type) => `import type { ${type} } from "${moduleOf(type)}";`),
	];
	if (windowName) {
		// `moduleOf` can't be used here, because the window's class may not exist yet.
		const folder = isLaunch ? "mains/Scripts" : "Logics/Windows/UI";
		imports.push(`import type { ${windowName} } from "@/${folder}/${windowName}";`);
	}
	return {
		path: `${isLaunch ? LAUNCH : windowName ? WINDOWS : ITEMS}/${className}.ts`,
		text: `${WRITTEN_BY} from assets/${name}.prefab.tsx
${imports.sort(bySource).join("\n")}

@binds("${name}")
export class ${className} extends ${base} {
${fields.map(({ field, type }) => `\t${field}!: ${type};`).join("\n")}
}
${windowName ? keyOf(windowName) : ""}`,
	};
}

/**
 * Returns the declaration that adds the window to the interface `Windows`. Code that opens the window by its key then
 * gets the right types.
 */
function keyOf(windowName: string): string {
	return `
declare module "@/Core/BaseFrameWork/UI/Windows" {
	interface Windows {
		${windowName}: ${windowName};
	}
}
`;
}

function bySource(a: string, b: string): number {
	return sourceOf(a) < sourceOf(b) ? -1 : 1;
}

function sourceOf(line: string): string {
	return line.slice(line.indexOf('"'));
}
