import { engine } from "@/Engine/Running";

/**
 * Decorator for methods that call the platform: if the method throws, logs the error and returns `result`, so that a
 * failing platform can't stop the game. Does not catch errors of a promise that is rejected later.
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
