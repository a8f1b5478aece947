import type { Picture } from "../Pictures/Picture";
import type { Size } from "../Scene/Geometry";
import type { Font } from "./Font";

/** Horizontal alignment of the lines in the node's box. */
export type TextAlign = "left" | "center" | "right";

export interface Outline {
	width: number;
	/** Colour as 0xrrggbb. */
	color: number;
}

export interface TextStyle {
	font: Font | null;
	size: number;
	isBold: boolean;
	isUnderlined: boolean;
	/** Colour as 0xrrggbb. Null means the colour of the node. */
	color: number | null;
	outline: Outline | null;
}

/** Text with a single style, or a picture within the text. A picture is as high as a line of text in this style. */
export interface TextRun {
	content: string | Picture;
	style: TextStyle;
}

/** Part of a line: text with a single style, or a picture. */
export interface TextPiece extends TextRun {
	/** Distance from the left end of the line, in design units. */
	x: number;
	width: number;
}

export interface TextLine extends Size {
	pieces: TextPiece[];
}

/** Text that is divided into lines and measured. */
export interface TextBlock extends Size {
	lines: TextLine[];
}
