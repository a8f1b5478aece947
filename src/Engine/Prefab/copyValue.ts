import { Asset } from "../Assets/Asset";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";

/**
 * A value of a stored field for another tree: lists and value objects are copied with all they hold, so that no two trees share one.
 * `replace` may give something else for a part of it; nodes, components and assets that it leaves alone stay themselves.
 */
export function copyValue(value: unknown, replace: (part: object) => unknown): unknown {
	if (typeof value !== "object" || value === null) return value;

	const replaced = replace(value);
	if (replaced !== undefined) return replaced;
	if (value instanceof Node || value instanceof Component || value instanceof Asset) return value;
	if (Array.isArray(value)) return value.map((item) => copyValue(item, replace));

	const copy = Object.create(Object.getPrototypeOf(value));
	for (const [name, part] of Object.entries(value)) copy[name] = copyValue(part, replace);
	return copy;
}
