/*
 * Copies a node tree in two passes. The first builds the new nodes and empty components and
 * records each original with its copy in a shared map; the second fills the component fields by
 * looking up references in that map. The returned root has no parent, so no component hooks run
 * until it is placed in a live tree.
 */
import type { Component } from "../Scene/Component";
import { Node } from "../Scene/Node";
import { copyValue } from "./copyValue";
import { storedFields } from "./stored";
import { ViewBinding } from "./ViewBinding";

type Copies = Map<object, Node | Component>;

/**
 * Returns a copy of a node with its descendants and components. References between the copied nodes lead to the copies.
 * Listeners and tweens are not copied.
 */
export function clone(original: Node): Node {
	const copies: Copies = new Map();
	const root = cloneNode(original, copies);
	// Needs the complete map, because a component may refer to a node that is copied after it.
	for (const [from, to] of copies) {
		if (!(from instanceof Node)) copyFields(from as Component, to as Component, copies);
	}
	return root;
}

function cloneNode(from: Node, copies: Copies): Node {
	const to = new Node(from.name);
	copies.set(from, to);
	const { x, y, scaleX, scaleY, angle, anchorX, anchorY, width, height, color, opacity, order, swallow, active } = from;
	Object.assign(to, {
		x,
		y,
		scaleX,
		scaleY,
		angle,
		anchorX,
		anchorY,
		width,
		height,
		color,
		opacity,
		order,
		swallow,
		active,
	});

	for (const component of from.components) {
		// Component classes must be constructible without arguments.
		const copy = new (component.constructor as new () => Component)();
		to.addWithoutHooks(copy);
		copies.set(component, copy);
	}
	for (const child of from.children) {
		if (!child.isMadeByParent) cloneNode(child, copies).setParent(to);
	}
	return to;
}

function copyFields(from: Component, to: Component, copies: Copies): void {
	// Objects missing from the map give undefined, so a reference to a node outside the copied
	// tree still leads to that same node.
	const copied = (value: unknown) => copyValue(value, (part) => copies.get(part));
	for (const name of [...storedFields(from), "enabled"]) {
		(to as never as Record<string, unknown>)[name] = copied((from as never as Record<string, unknown>)[name]);
	}
	if (from instanceof ViewBinding) {
		(to as ViewBinding).bindAll(copied(from.bound) as Record<string, Node | Component>);
	}
}
