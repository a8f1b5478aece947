import type { Picture } from "../Pictures/Picture";
import { advanceOf, lineHeightOf } from "./Font";
import type { TextBlock, TextLine, TextRun, TextStyle } from "./TextBlock";

const OPENING = "（《「『【〈“‘";
const CLOSING = "，。！？：；、）》」』】〉”’…～";
/**
 * Pattern for the parts of a text that a line break must not divide: spaces, words and single Chinese characters.
 * Punctuation belongs to the word or character next to it.
 */
const WORDS = new RegExp(`\\s+|[${OPENING}]*(?:[^\\s\\u2e80-\\uffff${OPENING}${CLOSING}]+|.)[${CLOSING}]*`, "gsu");

/**
 * Divides text into lines that are at most `limit` wide. A word that is wider than the limit is not divided and gets
 * its own line.
 */
export function layOutText(runs: readonly TextRun[], limit = Number.POSITIVE_INFINITY): TextBlock {
	const lines = new Lines(limit);
	for (const { content, style } of runs) {
		if (typeof content === "string") lines.addText(content, style);
		else lines.addPicture(content, style);
	}
	return lines.measured();
}

class Lines {
	private readonly lines: TextLine[] = [{ pieces: [], width: 0, height: 0 }];
	/** Spaces that are added together with the next word. At the end of a line they are dropped. */
	private blanks = "";

	constructor(private readonly limit: number) {}

	addText(text: string, style: TextStyle): void {
		for (const [index, paragraph] of text.split("\n").entries()) {
			if (index > 0) this.startLine();
			this.growLine(lineHeightOf(style.font, style.size));
			const words = this.limit === Number.POSITIVE_INFINITY ? [paragraph] : (paragraph.match(WORDS) ?? []);
			for (const word of words) this.addWord(word, style);
		}
	}

	addPicture(picture: Picture, style: TextStyle): void {
		const height = lineHeightOf(style.font, style.size);
		const width = (picture.width / picture.height) * height || 0;
		const space = widthOf(this.blanks, style);
		if (space > 0 && this.last.width + space + width <= this.limit) this.place({ content: this.blanks, style }, space);
		this.blanks = "";
		this.place({ content: picture, style }, width);
		this.growLine(height);
	}

	measured(): TextBlock {
		const { lines } = this;
		return {
			lines,
			width: Math.max(...lines.map((line) => line.width)),
			height: lines.reduce((sum, line) => sum + line.height, 0),
		};
	}

	private get last(): TextLine {
		return this.lines[this.lines.length - 1];
	}

	private startLine(): void {
		this.lines.push({ pieces: [], width: 0, height: 0 });
		this.blanks = "";
	}

	private growLine(height: number): void {
		this.last.height = Math.max(this.last.height, height);
	}

	private addWord(word: string, style: TextStyle): void {
		if (this.limit !== Number.POSITIVE_INFINITY && word.trim() === "") {
			this.blanks += word;
			return;
		}
		const text = this.blanks + word;
		this.blanks = "";
		if (!this.place({ content: text, style }, widthOf(text, style))) return;

		// The word has started a new line, so the spaces before the word are removed.
		const [first] = this.last.pieces;
		first.content = word;
		first.width = widthOf(word, style);
		this.last.width = first.width;
	}

	/**
	 * Adds text or a picture to the last line, or to a new line if the last line has not enough space. Returns whether a
	 * new line was started.
	 */
	private place(run: TextRun, width: number): boolean {
		const wraps = this.last.pieces.length > 0 && this.last.width + width > this.limit;
		if (wraps) {
			this.startLine();
			this.growLine(lineHeightOf(run.style.font, run.style.size));
		}
		const line = this.last;
		const before = line.pieces.at(-1);
		if (before?.style === run.style && typeof before.content === "string" && typeof run.content === "string") {
			before.content += run.content;
			before.width += width;
		} else {
			line.pieces.push({ ...run, x: line.width, width });
		}
		line.width += width;
		return wraps;
	}
}

function widthOf(text: string, { font, size }: TextStyle): number {
	let width = 0;
	for (const character of text) width += advanceOf(font, character, size);
	return width;
}
