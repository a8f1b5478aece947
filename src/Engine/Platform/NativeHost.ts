/**
 * Connection to the app that contains the game. Answers that the app sends later arrive as events on
 * `engine.nativeEvents`.
 */
export interface NativeHost {
	/**
	 * Calls a method of the app and returns the method's result. Throws if there is no app, or if the app has no such
	 * class or method.
	 */
	call(className: string, method: string, ...args: unknown[]): unknown;
}
