/** Exports `Item`, `Level` and `Mission` together. The game's own files import each class from its own file. */
export * from "./Item";
export * from "./Level";
export * from "./Mission";
