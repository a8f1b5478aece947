import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";

/**
 * Base class of the generated view bindings. A view binding gives code access to the nodes and components of a prefab,
 * in fields such as `Node_time` and `Label_time`.
 */
export abstract class ViewBinding extends Component {
	/** Nodes and components in the fields of this binding, by field name. */
	get bound(): Record<string, Node | Component> {
		return Object.fromEntries(Object.entries(this).filter(([name]) => name.includes("_")));
	}

	bindAll(bound: Record<string, Node | Component>): void {
		Object.assign(this, bound);
	}
}

type BindingClass = new () => ViewBinding;

const bindings = new Map<string, BindingClass>();

/** Decorator that connects a view binding with the prefab at this path, such as "resources/Windows/WinShop". */
export function binds(prefab: string) {
	return (_type: BindingClass, context: ClassDecoratorContext<BindingClass>) => {
		context.addInitializer(function () {
			bindings.set(prefab, this);
		});
	};
}

export function bindingOf(prefab: string): BindingClass | undefined {
	return bindings.get(prefab);
}
