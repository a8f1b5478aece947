/*
 * Turns a fixed set of hex colours into numbers and applies them to rich text or to label nodes.
 * The numbers are computed once, when the module loads, and both groups of helpers share them.
 */
import type { Label } from "@/Engine/Text/Label";

export enum EnumCommonColorHex {
	eWhite = "#FFFFFF",
	eRed = "#FF3f68",
	eGreen = "#3FFF83",
	eBrown = "#4F2b1c",
}

/**
 * `colourOf` must stay a hoisted function declaration, because it is called here before its place
 * in the file.
 */
export const FontColorWhite = colourOf(EnumCommonColorHex.eWhite);
export const FontColorRed = colourOf(EnumCommonColorHex.eRed);
export const FontColorGreen = colourOf(EnumCommonColorHex.eGreen);
export const FontColorBrown = colourOf(EnumCommonColorHex.eBrown);

export function RichTextColor(text: string, colour: number): string {
	// `toString(16)` drops leading zeros, so padding restores six digits: 255 becomes "0000ff".
	return `<color=#${colour.toString(16).padStart(6, "0")}>${text}</c>`;
}

export const RichTextColorWhite = (text: string): string => RichTextColor(text, FontColorWhite);
export const RichTextColorRed = (text: string): string => RichTextColor(text, FontColorRed);
export const RichTextColorGreen = (text: string): string => RichTextColor(text, FontColorGreen);
export const RichTextColorBrown = (text: string): string => RichTextColor(text, FontColorBrown);

type MaybeLabel = Label | null | undefined;

export const LabelColorWhite = (label: MaybeLabel): void => paint(label, FontColorWhite);
export const LabelColorRed = (label: MaybeLabel): void => paint(label, FontColorRed);
export const LabelColorGreen = (label: MaybeLabel): void => paint(label, FontColorGreen);
export const LabelColorBrown = (label: MaybeLabel): void => paint(label, FontColorBrown);

function paint(label: MaybeLabel, colour: number): void {
	// A missing label is skipped, so callers need no check.
	if (label) label.node.color = colour;
}

function colourOf(hex: EnumCommonColorHex): number {
	return Number.parseInt(hex.slice(1), 16);
}
