import type { Engine } from "./Engine";

/** Engine that is running now. Gives nodes, components and the game access to the clock, the scene and all services. */
export let engine: Engine;

export function setRunningEngine(running: Engine): void {
	engine = running;
}
