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

/** An asset in a prefab's field, typed as what it will be once the prefab is loaded: `picture={asset(Picture, "Images/UI/frame")}`. */
export function asset<T extends Asset>(type: abstract new (...args: never[]) => T, path: string, bundle?: string): T {
	return new AssetReference(type, path, bundle) as unknown as T;
}
