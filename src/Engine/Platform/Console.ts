/** Developer console. The first argument may contain "%c" for a CSS style and "%s" for a text. */
export interface Console {
	log(...parts: unknown[]): void;
	warn(...parts: unknown[]): void;
	error(...parts: unknown[]): void;
}
