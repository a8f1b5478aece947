/** The shared value classes as one module. The game's own files import each class from the file that defines it. */
export * from "./Item";
export * from "./Level";
export * from "./Mission";
