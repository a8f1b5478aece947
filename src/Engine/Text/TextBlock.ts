import type { Picture } from "../Pictures/Picture";
import type { Size } from "../Scene/Geometry";
import type { Font } from "./Font";

/** Where shorter lines stand. */
export type TextAlign = "left" | "center" | "right";

export interface Outline {
	width: number;
	/** 0xrrggbb */
	color: number;
}

export interface TextStyle {
	font: Font | null;
	size: number;
	isBold: boolean;
	isUnderlined: boolean;
	/** None takes the node's colour. */
	color: number | null;
	outline: Outline | null;
}

/** Text in one style, or a picture that stands among it, as high as the line. */
export interface TextRun {
	content: string | Picture;
	style: TextStyle;
}

/** What stands on one line in one style. */
export interface TextPiece extends TextRun {
	/** From the line's left end. */
	x: number;
	width: number;
}

export interface TextLine extends Size {
	pieces: TextPiece[];
}

/** Text put into lines and measured. */
export interface TextBlock extends Size {
	lines: TextLine[];
}
