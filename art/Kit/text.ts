import { INK } from "./colours";

const BRUSH = "ZCOOL KuaiLe";
/** The heaviest cut, as its file names itself. */
const PLAIN = "Noto Sans SC Thin Black";

interface TextStyle {
	/** The middle of the words, unless `anchor` says otherwise. */
	x?: number;
	/** The line that the words stand on. */
	y?: number;
	size: number;
	fill?: string;
	stroke?: string;
	/** How far the stroke shows round the letters, twice. */
	strokeWidth?: number;
	anchor?: "start" | "middle" | "end";
	/** Small words are set in the plain font. */
	plain?: boolean;
}

/** Words that belong to the picture itself, like a shop's sign. What the game may change or translate is a label there. */
export function text(words: string, style: TextStyle): string {
	const { x = 0, y = 0, size, fill = "#fff", stroke = INK, strokeWidth = 0, anchor = "middle" } = style;
	const plain = style.plain ?? size <= 15;
	const font = plain ? PLAIN : BRUSH;
	const line = strokeWidth
		? `stroke="${stroke}" stroke-width="${strokeWidth}" stroke-linejoin="round" paint-order="stroke"`
		: "";
	return `<text x="${x}" y="${y}" font-family="${font}" font-size="${size}" text-anchor="${anchor}" fill="${fill}" ${line}>${words}</text>`;
}
