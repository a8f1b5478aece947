import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import type { ComponentPlan, NodePlan, Reference } from "./Plan";
import type { Parts } from "./references";

type Element = NodePlan | ComponentPlan;
type Child = Element | Child[] | null | undefined | false;
type TagFunction = (attributes: Record<string, unknown>) => Child;

/**
 * Converts a tag of a prefab into data for `build`. The compiler writes the calls of this function, and passes the
 * attribute "key" separately.
 */
export function jsx(
	tag: "node" | (new () => Component) | TagFunction,
	others: Record<string, unknown>,
	key?: unknown,
): Child {
	const attributes = key === undefined ? others : { ...others, key };
	if (tag === "node") return planNode(attributes);
	if (isComponentClass(tag)) return planComponent(tag, attributes);
	return (tag as TagFunction)(attributes);
}

export const jsxs = jsx;
export const jsxDEV = jsx;

/** Groups several siblings without adding a node around them. */
export function Fragment({ children }: { children?: Child }): Child {
	return children;
}

function planNode({
	name = "",
	bind = false,
	ref,
	children,
	scale,
	anchor,
	...fields
}: Record<string, unknown>): NodePlan {
	const elements = flatten(children as Child);
	if (scale !== undefined) Object.assign(fields, { scaleX: scale, scaleY: scale });
	if (anchor !== undefined) Object.assign(fields, { anchorX: anchor, anchorY: anchor });
	return {
		name: name as string,
		bind: bind as boolean,
		fields: withoutUndefined(fields),
		components: elements.filter((element): element is ComponentPlan => "type" in element),
		children: elements.filter((element): element is NodePlan => "components" in element),
		ref: ref as Reference | undefined,
	};
}

function planComponent(type: new () => Component, { ref, parts, ...fields }: Record<string, unknown>): ComponentPlan {
	return {
		type,
		fields: withoutUndefined(fields),
		parts: parts as ComponentPlan["parts"],
		ref: ref as Reference | undefined,
	};
}

/** Removes undefined fields. Otherwise an attribute that is not set would replace the default value of its field. */
function withoutUndefined(fields: Record<string, unknown>): Record<string, unknown> {
	return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}

function flatten(child: Child): Element[] {
	if (!child) return [];
	return Array.isArray(child) ? child.flatMap(flatten) : [child];
}

function isComponentClass(tag: unknown): tag is new () => Component {
	return typeof tag === "function" && tag.prototype instanceof Component;
}

type SameType<A, B> = (<T>() => T extends A ? 1 : 2) extends <T>() => T extends B ? 1 : 2 ? true : false;
type IsWritable<T, K extends keyof T> = SameType<{ [P in K]: T[K] }, { -readonly [P in K]: T[K] }>;
type IsMethod<V> = NonNullable<V> extends (...args: never[]) => unknown ? true : false;

/**
 * Attributes of a component's tag. The compiler accepts all writable fields, but `build` only accepts `@stored` fields
 * and `enabled`.
 */
type FieldsOf<T> = {
	[K in keyof T as K extends Exclude<keyof Component, "enabled">
		? never
		: IsMethod<T[K]> extends true
			? never
			: IsWritable<T, K> extends true
				? K
				: never]?: T[K];
};

interface NodeAttributes {
	name?: string;
	/**
	 * True if the prefab's view binding has fields for this node and its components, such as `Node_time` and
	 * `Label_time`.
	 */
	bind?: boolean;
	ref?: Node;
	active?: boolean;
	x?: number;
	y?: number;
	width?: number;
	height?: number;
	/** Scale of both axes. Use `scaleX` or `scaleY` to scale a single axis. */
	scale?: number;
	scaleX?: number;
	scaleY?: number;
	angle?: number;
	/** Anchor of both axes. Use `anchorX` or `anchorY` to set a single axis. */
	anchor?: number;
	anchorX?: number;
	anchorY?: number;
	color?: number;
	opacity?: number;
	order?: number;
	swallow?: boolean;
	children?: Child;
}

export declare namespace JSX {
	type Element = Child;
	type ElementType = "node" | (new () => Component) | ((attributes: never) => Child);
	interface ElementChildrenAttribute {
		children: unknown;
	}
	interface IntrinsicElements {
		node: NodeAttributes;
	}
	type LibraryManagedAttributes<C, P> = C extends new () => infer T
		? T extends Component
			? FieldsOf<T> & { ref?: T; parts?: Parts<T> }
			: P
		: P;
}
