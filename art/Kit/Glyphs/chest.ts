/*
 * Draws the wood in the given colour, while the metal parts keep fixed colours.
 */
import { darker, INK, lighter, PALETTE } from "../colours";
import { linear } from "../gradients";

/** Draws a closed treasure chest. Its middle is 0,0. */
export function chest(colour: string): string {
	const { gold } = PALETTE;
	// The horizontal band covers y -6 to 2 and so hides the joint of lid and box at y = -4. It
	// needs a plain colour, because SVG doesn't paint such gradients on a line without height.
	return `
		<path d="M-42 -4Q-42 -34 -18 -34H18Q42 -34 42 -4Z" fill="${linear(lighter(colour, 0.45), colour)}"/>
		<rect x="-42" y="-4" width="84" height="40" rx="7" fill="${linear(colour, darker(colour, 0.35))}"/>
		<path d="M-26 -33V36M26 -33V36" stroke="${gold}" stroke-width="9"/>
		<path d="M-42 -2H42" stroke="${gold}" stroke-width="8"/>
		<rect x="-11" y="-12" width="22" height="25" rx="6" fill="${linear("#fff0a0", "#f5a623")}" stroke="${INK}" stroke-width="3"/>
		<path d="M-2 -2H2L3.5 6H-3.500Z" fill="${INK}"/><circle cy="-2" r="4" fill="${INK}"/>
		<path d="M-34 -14Q-32 -26 -18 -28" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".6"/>`;
}
