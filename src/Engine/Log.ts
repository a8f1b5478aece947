import { engine } from "./Running";

/** Logs an error. `owner` says what has failed, for example "a timer". */
export function logFailure(owner: string, error: unknown): void {
	engine.platform.console.error(`[Engine] ${owner} failed:`, error);
}
