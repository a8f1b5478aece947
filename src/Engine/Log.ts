import { engine } from "./Running";

/** A failure in one owner's code never stops the frame: it is logged here with its owner's name. */
export function logFailure(owner: string, error: unknown): void {
	engine.platform.console.error(`[Engine] ${owner} failed:`, error);
}
