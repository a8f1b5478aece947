import { Asset } from "../Assets/Asset";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";

/**
 * Returns a copy of a field's value, including nested lists and objects. Nodes, components and assets are not copied.
 * `replace` can return a replacement for an object in the value. Otherwise it returns undefined.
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
