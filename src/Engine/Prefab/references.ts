import type { Asset } from "../Assets/Asset";
import type { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { AssetReference, Reference } from "./Plan";

/**
 * A node or component of this prefab that fields point at: `const fill = ref(Sprite)`, then `bar={fill}` there and `ref={fill}` where it stands.
 * It is typed as what it will be in the finished tree, so a wrong kind does not compile.
 */
export function ref<T extends Node | Component>(type: abstract new () => T): T {
	return new Reference(type.name) as unknown as T;
}

/** The fields of a component that point at nodes and other components. */
export type Parts<T extends Component> = {
	readonly [K in Exclude<keyof T, keyof Component> as NonNullable<T[K]> extends Node | Component
		? K
		: never]-?: NonNullable<T[K]>;
};

/**
 * All that a component points at, by the names of its fields: `const row = partsOf(ShopRow)`, then `<ShopRow parts={row} />`
 * and, where each stands, `<Label ref={row.price} />`. A field that is left out fails the build, unless it is `null` from the start.
 */
export function partsOf<T extends Component>(_type: new () => T): Parts<T> {
	const parts: Record<string, Reference> = {};
	const partFor = (_parts: object, name: string) => {
		parts[name] ??= new Reference(`part "${name}"`);
		return parts[name];
	};
	return new Proxy(parts, { get: partFor }) as unknown as Parts<T>;
}

/** An asset in a prefab's field, typed as what it will be once the prefab is loaded: `picture={asset(Picture, "Images/UI/frame")}`. */
export function asset<T extends Asset>(type: abstract new (...args: never[]) => T, path: string, bundle?: string): T {
	return new AssetReference(type, path, bundle) as unknown as T;
}
