import type { Component } from "../Scene/Component";

const METADATA: symbol = Symbol.metadata ?? Symbol.for("Symbol.metadata");
const STORED = "storedFields";

type MemberContext =
	| ClassFieldDecoratorContext
	| ClassAccessorDecoratorContext
	| ClassGetterDecoratorContext
	| ClassSetterDecoratorContext;

/** Decorator for the fields of a component that a prefab can set and that `clone` copies. */
export function stored(_member: unknown, context: MemberContext): void {
	const { metadata } = context;
	if (!Object.hasOwn(metadata, STORED)) metadata[STORED] = [];
	(metadata[STORED] as string[]).push(String(context.name));
}

/** Returns the names of all stored fields, including the fields of base classes. */
export function storedFields(component: Component): readonly string[] {
	const type = component.constructor as unknown as { [METADATA]?: object };
	const names: string[] = [];
	for (let metadata = type[METADATA as never] as object | null; metadata; metadata = Object.getPrototypeOf(metadata)) {
		if (Object.hasOwn(metadata, STORED)) names.unshift(...(metadata as Record<string, string[]>)[STORED]);
	}
	return names;
}
