/** Tag of a rich text and its closing tag. `endStr` is empty for tags without a closing tag. */
interface RichTextTipInfo {
	startIndex: number;
	startStr: string;
	endIndex: number;
	endStr: string;
}

const TAG_KINDS = [
	{ tags: /<color=#\w{6}>|<\/color>/g, closing: "</color>" },
	{ tags: /<size=\d*>|<\/size>/g, closing: "</size>" },
	{ tags: /<outline[^<>]*>|<\/outline>/g, closing: "</outline>" },
	{ tags: /<b>|<\/b>/g, closing: "</b>" },
	{ tags: /<u>|<\/u>/g, closing: "</u>" },
	{ tags: /<on[^<>]*>|<\/on>/g, closing: "</on>" },
	{ tags: /<br\/>/g, closing: "" },
	{ tags: /<img[^<>]*\/>/g, closing: "" },
];

/** Returns the texts that a typing effect shows one after the other. Each text closes its open tags. */
export function typingSteps(text: string): string[] {
	const tips = TAG_KINDS.flatMap((kind) => ScreeningRichTextTipArray(kind, text));
	tips.sort((a, b) => a.startIndex - b.startIndex);
	const tagLengths = new Map(tips.map((tip) => [tip.startIndex, tip.startStr.length]));
	for (const { endIndex, endStr } of tips) if (endStr) tagLengths.set(endIndex, endStr.length);

	const steps: string[] = [];
	let end = 0;
	while (end < text.length) {
		while (tagLengths.has(end)) end += tagLengths.get(end) ?? 0;
		const open = tips.filter((tip) => tip.startIndex < end && tip.endIndex > end);
		end += String.fromCodePoint(text.codePointAt(end) ?? 0).length;
		steps.push(
			text.slice(0, end) +
				open
					.map((tip) => tip.endStr)
					.reverse()
					.join(""),
		);
	}
	return steps;
}

/**
 * Returns the tags of one kind. Ignores opening tags that are never closed, and closing tags that were never opened.
 */
function ScreeningRichTextTipArray({ tags, closing }: (typeof TAG_KINDS)[number], text: string): RichTextTipInfo[] {
	const open: RichTextTipInfo[] = [];
	const closed: RichTextTipInfo[] = [];
	for (const { 0: tag, index } of text.matchAll(tags)) {
		const last = tag === closing ? open.pop() : undefined;
		if (last) closed.push({ ...last, endIndex: index, endStr: tag });
		else if (tag !== closing) open.push({ startIndex: index, startStr: tag, endIndex: 0, endStr: "" });
	}
	return closing ? closed : open;
}
