import type { Component } from "../Scene/Component";

const METADATA: symbol = Symbol.metadata ?? Symbol.for("Symbol.metadata");
const STORED = "storedFields";

type MemberContext =
	| ClassFieldDecoratorContext
	| ClassAccessorDecoratorContext
	| ClassGetterDecoratorContext
	| ClassSetterDecoratorContext;

/** Marks a component's field as part of what a prefab may set and a clone copies. */
export function stored(_member: unknown, context: MemberContext): void {
	const { metadata } = context;
	if (!Object.hasOwn(metadata, STORED)) metadata[STORED] = [];
	(metadata[STORED] as string[]).push(String(context.name));
}

/** The stored fields of the component's class and of those it derives from. */
export function storedFields(component: Component): readonly string[] {
	const type = component.constructor as unknown as { [METADATA]?: object };
	const names: string[] = [];
	for (let metadata = type[METADATA as never] as object | null; metadata; metadata = Object.getPrototypeOf(metadata)) {
		if (Object.hasOwn(metadata, STORED)) names.unshift(...(metadata as Record<string, string[]>)[STORED]);
	}
	return names;
}
