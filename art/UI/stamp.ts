import { darker, PALETTE, text } from "../Kit";

/** Draws a green stamp around 0,0, with a word such as "claimed". */
export function stamp(words: string): string {
	const green = darker(PALETTE.green, 0.25);
	const frame = `<rect x="-54" y="-22" width="108" height="44" rx="10" fill="#fffaf0" fill-opacity=".75" stroke="${green}" stroke-width="4.5"/>`;
	return frame + text(words, { y: 10, size: 28, fill: green });
}
