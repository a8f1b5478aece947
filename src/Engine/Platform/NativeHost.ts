/** The one call into the host app around the game. Its replies come over the engine's event bus. */
export interface NativeHost {
	/** Gives the method's value; throws when there is no host, class or method. */
	call(className: string, method: string, ...args: unknown[]): unknown;
}
