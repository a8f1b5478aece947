import { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";

/** The base of the generated classes that hold a prefab's bound nodes and components: `Node_time`, `Label_time`. */
export abstract class ViewBinding extends Component {
	/** Everything bound, by field name. */
	get bound(): Record<string, Node | Component> {
		return Object.fromEntries(Object.entries(this).filter(([name]) => name.includes("_")));
	}

	bindAll(bound: Record<string, Node | Component>): void {
		Object.assign(this, bound);
	}
}

type BindingClass = new () => ViewBinding;

const bindings = new Map<string, BindingClass>();

/** The generated class belongs to the prefab at this path: "resources/Windows/WinShop". */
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
