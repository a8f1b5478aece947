import { engine } from "@/Engine/Running";

/**
 * Keeps a failing platform away from the game: what the method throws goes to the log, and the caller gets `result`.
 * A promise that fails later reaches the caller.
 */
export function ReturnDefaultOnThrow<Result>(result: Result) {
	return <This, Args extends unknown[]>(method: (this: This, ...args: Args) => Result) =>
		function (this: This, ...args: Args): Result {
			try {
				return method.apply(this, args);
			} catch (error) {
				engine.platform.console.error(error);
				return result;
			}
		};
}
