import type { JSX } from "@/Engine/Prefab/jsx-runtime";

/**
 * Attributes that every node can have, such as name, position, size and `bind`. Most pieces pass these attributes on to
 * their outer node.
 */
export type NodeAttributes = JSX.IntrinsicElements["node"];
