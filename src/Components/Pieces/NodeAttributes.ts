import type { JSX } from "@/Engine/Prefab/jsx-runtime";

/** Attributes of a node, such as its name, position and size. */
export type NodeAttributes = JSX.IntrinsicElements["node"];
