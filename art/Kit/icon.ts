import { existsSync, readFileSync } from "node:fs";

import { outlined, place } from "./shapes";

/** Width and height of the SVG files in `art/Icons`. */
const BOX = 32;
const bodies = new Map<string, string>();

interface IconStyle {
	/** Horizontal position of the icon's middle. */
	x?: number;
	y?: number;
	/** Width and height of the icon, including some room for its outline. */
	size: number;
	/** Width of the outline. 0 draws no outline. */
	outline?: number;
}

/** Draws an icon from `art/Icons`. `name` is the name of the file without ".svg". */
export function icon(name: string, { x = 0, y = 0, size, outline = 1.4 }: IconStyle): string {
	const scale = size / (BOX * 1.12); // Leaves room for the outline.
	const body = place(bodyOf(name), { x: x - (BOX / 2) * scale, y: y - (BOX / 2) * scale, scale });
	return outline ? outlined(body, outline) : body;
}

function bodyOf(name: string): string {
	let body = bodies.get(name);
	if (body === undefined) {
		const file = new URL(`../Icons/${name}.svg`, import.meta.url);
		if (!existsSync(file))
			throw new Error(
				`The icon art/Icons/${name}.svg is missing. Section "Icons" of art/README.md describes how to add it.`,
			);
		body = readFileSync(file, "utf8").replace(/^<svg[^>]*>|<title>.*?<\/title>|<\/svg>\s*$/g, "");
		bodies.set(name, body);
	}
	return body;
}
