import type { Asset } from "../Assets/Asset";
import type { Component } from "../Scene/Component";
import type { Node } from "../Scene/Node";
import { AssetReference, Reference } from "./Plan";

/**
 * Creates a reference that connects two tags of a prefab: `const fill = ref(Sprite)`. Write `ref={fill}` on the tag of
 * the sprite, and `bar={fill}` on the tag of the component that uses the sprite.
 * The declared return type is the type of the real object, so the compiler reports a reference of the wrong type.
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
 * Creates references for those fields of a component that contain nodes or other components.
 * Example: `const row = partsOf(ShopRow)`. Write `<ShopRow parts={row} />`, and add a `ref` to the tag of each part,
 * such as `<Label ref={row.price} />`.
 * Building the prefab fails if a part has no tag, unless the part's field is `null` by default.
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
 * Creates a reference to an asset: `picture={asset(Picture, "Images/UI/frame")}`. The declared return type is the type
 * of the loaded asset.
 */
export function asset<T extends Asset>(type: abstract new (...args: never[]) => T, path: string, bundle?: string): T {
	return new AssetReference(type, path, bundle) as unknown as T;
}
