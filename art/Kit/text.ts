import { INK } from "./colours";

const BRUSH_FONT = "ZCOOL KuaiLe";
/** Name of the plain font in its heaviest weight, exactly as the font file spells it. */
const PLAIN_FONT = "Noto Sans SC Thin Black";

interface TextStyle {
	/** Horizontal position of the text's middle, or of its start or end, depending on `anchor`. */
	x?: number;
	/** Vertical position of the baseline. */
	y?: number;
	size: number;
	fill?: string;
	stroke?: string;
	/** Width of the whole stroke. Only the outer half is visible, because the letters cover the inner half. */
	strokeWidth?: number;
	anchor?: "start" | "middle" | "end";
	/** True to use the plain font instead of the brush font. By default, texts up to size 15 use the plain font. */
	plainFont?: boolean;
}

/**
 * Draws text as a part of a picture, such as the name on a sign. Use a label instead for text that the game can change.
 */
export function text(words: string, style: TextStyle): string {
	const { x = 0, y = 0, size, fill = "#fff", stroke = INK, strokeWidth = 0, anchor = "middle" } = style;
	const plainFont = style.plainFont ?? size <= 15;
	const font = plainFont ? PLAIN_FONT : BRUSH_FONT;
	const line = strokeWidth
		? `stroke="${stroke}" stroke-width="${strokeWidth}" stroke-linejoin="round" paint-order="stroke"`
		: "";
	return `<text x="${x}" y="${y}" font-family="${font}" font-size="${size}" text-anchor="${anchor}" fill="${fill}" ${line}>${words}</text>`;
}
