import { Asset } from "../Assets/Asset";
import { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";

/**
 * Returns a copy of a stored field's value for another node tree. Lists and other plain objects are copied with their
 * contents, so that the two trees do not share them. Nodes, components and assets are not copied.
 * `replace` can return a different object for an object inside the value. Undefined means that the object is not
 * replaced.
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
