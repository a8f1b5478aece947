/*
 * Checks the text helpers for amounts, shortened texts, typing steps, padding and byte sizes, with
 * cases close to the limits.
 */
import { expect, test } from "vitest";
import { Util_String } from "./Util_String";

// Decimals are cut, not rounded up, and appear only above a tenth of the unit: 101000 leaves
// exactly 1000 and gives 10, while 101001 gives 10.1.
test.each([
	[99999, "99999"],
	[100000, "10万"],
	[101000, "10万"],
	[101001, "10.1万"],
	[123456, "12.3万"],
	[150000, "15万"],
	[999999999, "99999.9万"],
	[1e9, "10亿"],
	[1234567890, "12.3亿"],
])("the amount %d is written %s", (amount, text) => {
	expect(Util_String.TransformNumber(amount)).toBe(text);
});

// The suffix is not part of the width. The emoji counts 4, so after "a" it no longer fits.
test.each([
	["abcdef", "abcd..."],
	["灯火镇", "灯火..."],
	["灯火a", "灯火..."],
	["a😀b", "a..."],
	["abc", "abc"],
])("%s cut to a width of 4 is %s", (text, cut) => {
	expect(Util_String.StringInterception(text, 4, "...")).toBe(cut);
});

test.each([
	["a<b>xy</b>", ["a", "a<b>x</b>", "a<b>xy</b>", "a<b>xy</b>"]],
	["<br/>a", ["<br/>a"]],
	["</b>", ["<", "</", "</b", "</b>"]],
	["<b><u>x</u></b>y", ["<b><u>x</u></b>", "<b><u>x</u></b>y"]],
	["<outline width=12>x</outline>😀", ["<outline width=12>x</outline>", "<outline width=12>x</outline>😀"]],
])("%s is typed character by character, without stopping inside a tag", (text, steps) => {
	expect(Util_String.ParsingText(text)).toEqual(steps);
});

test("numbers get leading zeros, texts are split and measured", () => {
	// NaN is treated as 0 before padding.
	expect([7, 123, Number.NaN].map((number) => Util_String.FixedNumberStr(number, 2))).toEqual(["07", "123", "00"]);
	expect(Util_String.SplitString("1,2,3", ",", true)).toEqual([1, 2, 3]);
	expect(Util_String.SplitString("", ",")).toEqual([]);
	expect(["a灯", "😀"].map(Util_String.UTF8ByteSize)).toEqual([4, 4]);
});
