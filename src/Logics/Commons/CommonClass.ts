/** Exports `Item`, `Level` and `Mission` together. New code should import each class from its own file. */
export * from "./Item";
export * from "./Level";
export * from "./Mission";
