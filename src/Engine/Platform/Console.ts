/** The developer's console, with "%c" for a style and "%s" for a text in the first argument. */
export interface Console {
	log(...parts: unknown[]): void;
	warn(...parts: unknown[]): void;
	error(...parts: unknown[]): void;
}
