import type { Atlas } from "../Pictures/Atlas";
import type { TextRun, TextStyle } from "./TextBlock";

export interface RichTextBase {
	/** Style of the text outside all tags. */
	style: TextStyle;
	/** Factor for `pictureSize` and for all sizes in the tags. */
	scale: number;
	atlas: Atlas | null;
	/** Font size that decides the height of pictures. 0 means the size of the text around the picture. */
	pictureSize?: number;
}

const TAG = /<(\/?)([a-z]*)((?:\s*[a-z]*\s*=\s*(?:"[^"<>]*"|[^\s"<>/]+))*)\s*\/?>/g;
const ATTRIBUTE = /([a-z]*)\s*=\s*"?([^\s"]*)/g;

type Attributes = Record<string, string>;

/** Style changes that each tag makes, by tag name. */
const STYLES: Record<string, (attributes: Attributes, scale: number) => Partial<TextStyle>> = {
	// `<color=...>` and `<size=...>` contain a value without an attribute name, so its key is "".
	color: ({ "": color }) => ({ color: colorOf(color) }),
	size: ({ "": size }, scale) => ({ size: Number(size) * scale }),
	outline: ({ width = "1", color }, scale) => ({
		outline: { width: Number(width) * scale, color: colorOf(color) ?? 0 },
	}),
	b: () => ({ isBold: true }),
	u: () => ({ isUnderlined: true }),
};

/**
 * Splits a text with tags into parts with a single style. The tags are `<color=#rrggbb>`, `<size=n>`, `<b>`, `<u>`,
 * `<outline width=2 color=#rrggbb>`, `<br/>` and `<img src="name"/>`.
 * A closing tag always closes the last opened tag. Its name does not matter, because some texts end a colour with
 * `</c>`.
 */
export function parseRichText(text: string, { style, scale, atlas, pictureSize = 0 }: RichTextBase): TextRun[] {
	const runs: TextRun[] = [];
	const open = [style];
	let end = 0;
	const add = (content: TextRun["content"], change = {}) =>
		runs.push({ content, style: { ...open[open.length - 1], ...change } });
	const addTextUpTo = (index: number) => {
		if (index > end) add(text.slice(end, index));
	};

	for (const { 0: tag, 1: slash, 2: name, 3: attributes, index } of text.matchAll(TAG)) {
		const isStyle = Object.hasOwn(STYLES, name);
		if (!slash && !isStyle && name !== "br" && name !== "img") continue;

		addTextUpTo(index);
		end = index + tag.length;
		const values = Object.fromEntries([...attributes.matchAll(ATTRIBUTE)].map(([, key, value]) => [key, value]));
		const picture = name === "img" && atlas?.getSpriteFrame(values.src);
		if (slash) open.splice(Math.max(1, open.length - 1));
		else if (isStyle) open.push({ ...open[open.length - 1], ...STYLES[name](values, scale) });
		else if (name === "br") add("\n");
		else if (picture) add(picture, pictureSize > 0 ? { size: pictureSize * scale } : {});
	}
	addTextUpTo(text.length);
	return runs;
}

function colorOf(text = ""): number | null {
	return /^#[0-9a-f]{6}$/i.test(text) ? Number.parseInt(text.slice(1), 16) : null;
}
