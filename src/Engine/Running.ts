import type { Engine } from "./Engine";

/** Running engine. Gives all code access to the clock, the scene and the other services. */
export let engine: Engine;

export function setRunningEngine(running: Engine): void {
	engine = running;
}
