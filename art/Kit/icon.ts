import { existsSync, readFileSync } from "node:fs";

import { outlined, place } from "./shapes";

/** The side of the square in which the icons of `art/Icons` are drawn. */
const BOX = 32;
const bodies = new Map<string, string>();

interface IconStyle {
	/** The icon's middle. */
	x?: number;
	y?: number;
	/** Width and height. */
	size: number;
	/** The outline's width; 0 leaves it away. */
	outline?: number;
}

/** A small object from `art/Icons`, by its file's name. */
export function icon(name: string, { x = 0, y = 0, size, outline = 1.4 }: IconStyle): string {
	const scale = size / (BOX * 1.12); // leaves room for the outline
	const body = place(bodyOf(name), { x: x - (BOX / 2) * scale, y: y - (BOX / 2) * scale, scale });
	return outline ? outlined(body, outline) : body;
}

function bodyOf(name: string): string {
	let body = bodies.get(name);
	if (body === undefined) {
		const file = new URL(`../Icons/${name}.svg`, import.meta.url);
		if (!existsSync(file)) throw new Error(`There is no art/Icons/${name}.svg. Copy it as art/README.md tells.`);
		body = readFileSync(file, "utf8").replace(/^<svg[^>]*>|<title>.*?<\/title>|<\/svg>\s*$/g, "");
		bodies.set(name, body);
	}
	return body;
}
