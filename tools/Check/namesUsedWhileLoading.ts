import type { ESTree } from "vite";

export interface Use {
	name: string;
	offset: number;
	/** The name stands after `extends`. */
	isBase: boolean;
}

/** The variables that a module reads as soon as it loads: outside functions, and in static fields and decorators. */
export function* namesUsedWhileLoading(node: ESTree.Node, isBase = false): Generator<Use> {
	if (PASSED_OVER.test(node.type)) return;
	if (node.type === "Identifier") yield { name: node.name, offset: node.start, isBase };

	for (const [field, value] of Object.entries(node)) {
		if (isOnlyName(node, field) || isOfInstance(node, field)) continue;
		for (const part of Array.isArray(value) ? value : [value]) {
			if (part?.type) yield* namesUsedWhileLoading(part, field === "superClass");
		}
	}
}

/** Functions run later; imports, exports and types read nothing. Some TypeScript forms hold expressions. */
const PASSED_OVER =
	/^(Function|ArrowFunction|Import|ExportSpecifier|TS(?!Enum|AsExpression|NonNull|Satisfies|Instantiation|TypeAssertion))/;

/** The names of members and keys are no variables. */
function isOnlyName(node: ESTree.Node, field: string): boolean {
	if (!("computed" in node) || node.computed) return false;
	return node.type === "MemberExpression" ? field === "property" : field === "key" || field === "id";
}

/** A field's initial value is read when an instance is made. */
function isOfInstance(node: ESTree.Node, field: string): boolean {
	return "static" in node && !node.static && field === "value";
}
