import type { JSX } from "@/Engine/Prefab/jsx-runtime";

/** What may be said of a piece's own node, as of any other: name, place, size, `bind`, `ref`, more children. */
export type NodeAttributes = JSX.IntrinsicElements["node"];
