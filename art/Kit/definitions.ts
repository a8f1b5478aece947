import { createHash } from "node:crypto";

/**
 * SVG gradients, filters and clip paths created so far, by their id. The id is a hash of the SVG text, so the same text
 * always has the same id.
 */
const definitions = new Map<string, string>();

/**
 * Stores an SVG gradient, filter or clip path. Returns its id, which drawings use as `url(#id)`. `element` returns the
 * SVG text for an id.
 */
export function define(element: (id: string) => string): string {
	const id = `d${createHash("sha1").update(element("")).digest("hex").slice(0, 12)}`;
	if (!definitions.has(id)) definitions.set(id, element(id));
	return id;
}

/** Returns the SVG text of all gradients, filters and clip paths that a drawing uses. */
export function definitionsFor(markup: string): string {
	const found = new Map<string, string>();
	const collect = (text: string) => {
		for (const [, id] of text.matchAll(/url\(#(d[0-9a-f]{12})\)/g)) {
			const definition = definitions.get(id);
			if (!definition || found.has(id)) continue;
			found.set(id, definition);
			collect(definition);
		}
	};
	collect(markup);
	return [...found.values()].join("");
}
