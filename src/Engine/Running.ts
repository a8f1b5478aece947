import type { Engine } from "./Engine";

/** The running engine. Nodes, components and the game reach its clock, scene and services here. */
export let engine: Engine;

export function setRunningEngine(running: Engine): void {
	engine = running;
}
