export * from "./Item";
export * from "./Level";
