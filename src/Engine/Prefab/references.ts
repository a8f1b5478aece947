import type { Asset } from "../Assets/Asset";
import type { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { AssetReference, Reference } from "./Plan";

/**
 * Creates a reference from one tag of a prefab to another tag. The result is only a placeholder for the real object.
 * Example: `const fill = ref(Sprite)`, then `<Sprite ref={fill} />` and `<ProgressBar bar={fill} />`.
 */
export function ref<T extends Node | Component>(type: abstract new () => T): T {
	return new Reference(type.name) as unknown as T;
}

/** Fields of a component that refer to nodes and other components. */
export type Parts<T extends Component> = {
	readonly [K in Exclude<keyof T, keyof Component> as NonNullable<T[K]> extends Node | Component
		? K
		: never]-?: NonNullable<T[K]>;
};

/**
 * Creates references for all fields of a component that contain nodes or other components.
 * Example: `const row = partsOf(ShopRow)`, then `<ShopRow parts={row} />` and `<Label ref={row.price} />`.
 * Building the prefab fails if a field without a default value has no such `ref`.
 */
export function partsOf<T extends Component>(_type: new () => T): Parts<T> {
	const parts: Record<string, Reference> = {};
	const partFor = (_parts: object, name: string) => {
		parts[name] ??= new Reference(`part "${name}"`);
		return parts[name];
	};
	return new Proxy(parts, { get: partFor }) as unknown as Parts<T>;
}

/**
 * Creates a reference to an asset, such as `picture={asset(Picture, "Images/UI/frame")}`. The result is only a
 * placeholder for the loaded asset.
 */
export function asset<T extends Asset>(type: abstract new (...args: never[]) => T, path: string, bundle?: string): T {
	return new AssetReference(type, path, bundle) as unknown as T;
}
