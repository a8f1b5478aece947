import { engine } from "./Running";

/**
 * Logs an error together with the name of the code that has failed. The engine catches such errors, so that a single
 * faulty component or listener cannot stop the frame.
 */
export function logFailure(owner: string, error: unknown): void {
	engine.platform.console.error(`[Engine] ${owner} failed:`, error);
}
