/*
 * Checks how texts are parsed, divided into lines and measured, and how the result sets the size
 * of a node. The first group puts text components on a new node and reads its width and height,
 * which brings the measurement up to date. The other groups call `parseRichText` and `layOutText`
 * directly and use no scene. All groups share one font with simple widths, so the expected numbers
 * can be worked out by hand: at size 10, "m" is 10 wide, other characters are 5 wide and a line is
 * 15 high.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "../Headless/HeadlessRun";
import { Atlas } from "../Pictures/Atlas";
import { Picture } from "../Pictures/Picture";
import { Texture } from "../Pictures/Texture";
import { Node } from "../Scene/Node";
import { Font } from "./Font";
import { Label } from "./Label";
import { layOutText } from "./layOutText";
import { parseRichText } from "./parseRichText";
import { RichText } from "./RichText";
import type { TextStyle } from "./TextBlock";

/** Font in which "m" is as wide as the font size, and all other characters are half as wide. */
const font = new Font("Fonts/Test", { file: "", family: "", advances: { m: 1 }, missing: 0.5, lineHeight: 1.5 });
const style: TextStyle = { font, size: 10, isBold: false, isUnderlined: false, color: null, outline: null };
const coin = new Picture(new Texture(40, 20));

let run: HeadlessRun;
let node: Node;

beforeEach(() => {
	run = new HeadlessRun();
	node = new Node("text");
});

const size = () => [node.width, node.height];

describe("the node of a text", () => {
	test("has the size of the text whenever the size is read, even if the node is not in the scene", () => {
		const label = node.addComponent(Label);
		label.font = font;
		label.fontSize = 10;
		label.text = "mm";
		expect(size()).toEqual([20, 15]);
		// "mm12" is 10 + 10 + 5 + 5 = 30 wide, and two lines of 15 are 30 high.
		label.text = "mm12\nm";
		expect(size()).toEqual([30, 30]);
		node.width = 500;
		expect(size()).toEqual([30, 30]);
		// From now on `updateSize` gives up the ownership of the size instead of measuring, so the
		// node keeps what `setSize` sets.
		label.destroy();
		node.setSize(7, 8);
		expect(size()).toEqual([7, 8]);
	});

	test("without a font: wide characters are as wide as the font size, others half as wide", () => {
		node.addComponent(Label, (label) => {
			label.fontSize = 20;
			label.text = "灯火ab";
		});
		expect(node.width).toBe(60);
	});

	test("keeps its width if the text wraps, and its whole size if the text shrinks", () => {
		node.setSize(60, 40);
		const label = node.addComponent(Label, (one) => {
			one.font = font;
			one.fontSize = 20;
			one.fit = "wrap";
			one.text = "mm mm mm";
		});
		// "mm mm" needs 40 + 10 + 40 = 90, so a width of 60 holds one word per line: 3 lines of
		// 30. A width of 100 holds two words: 2 lines.
		expect(size()).toEqual([60, 90]);
		node.width = 100;
		expect(size()).toEqual([100, 60]);

		// Size 14 is still too large: "mm mm" is 63 wide, which makes three lines. At 13 it is
		// 58.5 wide.
		label.fit = "shrink";
		node.setSize(60, 40);
		expect(size()).toEqual([60, 40]);
		node.setParent(run.engine.scene.canvas);
		const sizes: number[] = [];
		label.paint({ text: (_text, { size }) => sizes.push(size), picture() {}, shape() {} });
		expect(sizes).toEqual([13, 13]); // Two lines, each 13 * 1.5 high, fit into a height of 40.
	});

	test("gets a default font if other code has extended `onLoad` on the prototype", () => {
		const before = RichText.prototype.onLoad;
		RichText.prototype.onLoad = function () {
			this.font ??= font;
			before.call(this);
		};
		node.addComponent(RichText, (text) => {
			text.fontSize = 10;
			text.text = "<b>m</b>1";
		});
		// `onLoad` has not run yet, so both characters have the plain width of 5. In the scene the
		// font makes "m" 10 wide.
		expect(node.width).toBe(10);
		node.setParent(run.engine.scene.canvas);
		expect(node.width).toBe(15);
		RichText.prototype.onLoad = before;
	});
});

describe("lines", () => {
	// Neighbouring texts with the same style object become one piece, so `join` adds no commas
	// here.
	const linesOf = (text: string, limit: number) =>
		layOutText([{ content: text, style }], limit).lines.map(({ pieces }) =>
			pieces.map(({ content }) => content).join(),
		);

	// A line may fill the limit exactly: "ab cd" is 25 wide. A full stop forms one unit with the
	// character before it, so "镇。" with its width of 10 moves to the next line as a whole.
	test.each([
		{ why: "between words, and the space is removed", text: "ab cd ef", limit: 25, lines: ["ab cd", "ef"] },
		{ why: "between Chinese characters", text: "灯火镇欢迎", limit: 15, lines: ["灯火镇", "欢迎"] },
		{ why: "never before a full stop", text: "灯火镇。", limit: 15, lines: ["灯火", "镇。"] },
		{
			why: "not within a word, even if the word is too long",
			text: "abcdefgh 12",
			limit: 15,
			lines: ["abcdefgh", "12"],
		},
		{ why: "at each line break of the text", text: "ab\n\ncd", limit: 99, lines: ["ab", "", "cd"] },
	])("break $why", ({ text, limit, lines }) => {
		expect(linesOf(text, limit)).toEqual(lines);
	});
});

describe("rich text", () => {
	// Keeps only the style properties that differ from the base style, so `{}` means unchanged
	// text. Sizes in tags are doubled by the scale of 2.
	const parse = (text: string) =>
		parseRichText(text, { style, scale: 2, atlas: new Atlas(new Map([["coin", coin]])) }).map(
			({ content, style: one }) => [
				content,
				Object.fromEntries(Object.entries(one).filter(([key, value]) => value !== style[key as keyof TextStyle])),
			],
		);

	test("can have nested tags; a closing tag closes the last open tag, even if the names differ", () => {
		const outline = { width: 4, color: 0x4f2b1c };
		expect(
			parse(
				"<outline width = 2 color = #4F2B1C>升至<color=#3fff83> [1] </c>可</outline>!<size=30>a<b>b</b></size><u>c",
			),
		).toEqual([
			["升至", { outline }],
			[" [1] ", { outline, color: 0x3fff83 }],
			["可", { outline }],
			["!", {}],
			["a", { size: 60 }],
			["b", { size: 60, isBold: true }],
			["c", { isUnderlined: true }],
		]);
	});

	test("has line breaks and pictures; unknown pictures and unmatched closing tags are removed, other text is kept", () => {
		// `</c>` has no open tag to close, and the base style always stays. `<on>` looks like a
		// tag, but its name is unknown, so it remains part of the text.
		expect(parse('<img src="coin"/> X 5<br/><img src="none"/></c>a >> b <3 <on>')).toEqual([
			[coin, {}],
			[" X 5", {}],
			["\n", {}],
			["a >> b <3 <on>", {}],
		]);
	});

	test("shows a picture as high as the line", () => {
		// The picture is 15 high and keeps its proportions of 40 to 20, so it is 30 wide. "m" adds
		// 10.
		const block = layOutText([
			{ content: coin, style },
			{ content: "m", style },
		]);
		expect([block.width, block.height]).toEqual([40, 15]);
	});

	// Both limits are finite, because only then are spaces held back until the next content is
	// known. "m", space and picture need 10 + 5 + 30 = 45.
	test.each([
		{ why: "enough room: the space stays before the picture", limit: 99, lines: [["m ", coin, "m"]] },
		{ why: "the picture starts a new line: the space is removed", limit: 15, lines: [["m"], [coin], ["m"]] },
	])("a space before a picture, $why", ({ limit, lines }) => {
		const runs = ["m ", coin, "m"].map((content) => ({ content, style }));
		const found = layOutText(runs, limit).lines.map(({ pieces }) => pieces.map(({ content }) => content));
		expect(found).toEqual(lines);
	});
});
