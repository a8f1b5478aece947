import type { JSX } from "@/Engine/Prefab/jsx-runtime";

/**
 * Attributes that every node can have: name, position, size, `bind`, `ref` and children. Pieces pass these attributes
 * on to their outer node.
 */
export type NodeAttributes = JSX.IntrinsicElements["node"];
