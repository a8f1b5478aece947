import type { ESTree } from "vite";

export interface Use {
	name: string;
	offset: number;
	/** True for `Base` in `class A extends Base`. */
	isBase: boolean;
}

/**
 * Yields the names of the variables in the module's top-level code. Skips the code inside functions, even if a function
 * runs while the module loads.
 */
export function* namesUsedWhileLoading(node: ESTree.Node, isBase = false): Generator<Use> {
	if (SKIPPED_NODES.test(node.type)) return;
	if (node.type === "Identifier") yield { name: node.name, offset: node.start, isBase };

	for (const [field, value] of Object.entries(node)) {
		if (isOnlyName(node, field) || isInstanceFieldValue(node, field)) continue;
		for (const part of Array.isArray(value) ? value : [value]) {
			if (part?.type) yield* namesUsedWhileLoading(part, field === "superClass");
		}
	}
}

/** Syntax nodes to skip, because their code normally does not run while the module loads. */
const SKIPPED_NODES =
	/^(Function|ArrowFunction|Import|ExportSpecifier|TS(?!Enum|AsExpression|NonNull|Satisfies|Instantiation|TypeAssertion))/;

/**
 * Returns whether the field is only the name of a member, such as `size` in `box.size`. Such a name is not a variable.
 */
function isOnlyName(node: ESTree.Node, field: string): boolean {
	if (!("computed" in node) || node.computed) return false;
	return node.type === "MemberExpression" ? field === "property" : field === "key" || field === "id";
}

/**
 * Returns whether `node[field]` is the code of a class member that is not static. Such code normally does not run while
 * the module loads.
 */
function isInstanceFieldValue(node: ESTree.Node, field: string): boolean {
	return "static" in node && !node.static && field === "value";
}
