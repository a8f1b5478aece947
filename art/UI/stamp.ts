import { dark, PALETTE, text } from "../Kit";

/** Says across a row that it is done with: its reward taken, its place filled. */
export function stamp(words: string): string {
	const green = dark(PALETTE.green, 0.25);
	const frame = `<rect x="-54" y="-22" width="108" height="44" rx="10" fill="#fffaf0" fill-opacity=".75" stroke="${green}" stroke-width="4.5"/>`;
	return frame + text(words, { y: 10, size: 28, fill: green });
}
