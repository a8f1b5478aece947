export * from "./Item";
export * from "./Level";
export * from "./Mission";
