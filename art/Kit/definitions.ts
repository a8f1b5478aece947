import { createHash } from "node:crypto";

/** Every gradient, filter and clip drawn so far, by a name made from its text: the same text always has the same name. */
const definitions = new Map<string, string>();

/** Keeps a gradient, filter or clip for the pictures that use it, and gives back its name: `url(#name)`. */
export function define(element: (id: string) => string): string {
	const id = `d${createHash("sha1").update(element("")).digest("hex").slice(0, 12)}`;
	if (!definitions.has(id)) definitions.set(id, element(id));
	return id;
}

/** The definitions that a drawing uses, also through one another. */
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
