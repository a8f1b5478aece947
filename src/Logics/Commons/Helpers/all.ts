export * from "./buildings";
export * from "./heroes";
export * from "./items";
export * from "./openParams";
export * from "./settings";
export * from "./workers";
