import { engine } from "@/Engine/Running";

/** Decorator: if the method throws, logs the error and returns `result`. Does not catch rejected promises. */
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
