import { area, dot, each, lighter, line, PALETTE, place, radial } from "../Kit";
import type { Attack } from "./attacks";

/**
 * Functions that draw the flash at the moment of a hit, by the kind of attack. The attacker stands on 0,0. `colour` is
 * the colour of the attacker's robe.
 */
export const HIT_FLASHES: Record<Attack, (colour: string) => string> = {
	swing: (colour) =>
		area("M-20 -118Q-92 -104 -102 -34Q-100 -8 -84 4Q-82 -68 -20 -118Z", "#fffbd8", 0.9) +
		line("M-42 -108Q-92 -90 -97 -32", lighter(colour, 0.3), 4, 0.9),
	thrust: (colour) =>
		area("M-72 -40L-146 -24L-72 -8Q-88 -24 -72 -40Z", "#fffbd8", 0.9) +
		line("M-66 -50l-40 9M-66 2l-40 -9", lighter(colour, 0.3), 3.5, 0.9),
	shoot: () =>
		line("M-66 -36h-36", PALETTE.wood, 2.6) +
		area("M-101 -41l-13 5l13 5Z", "#b9c6de") +
		line("M-60 -42h-18M-56 -30h-24", "#fffbd8", 2.6, 0.9),
	cast: (colour) =>
		dot(-94, -46, 26, radial("#fffef0", lighter(colour, 0.45), { x: 0.5, y: 0.5, radius: 0.55 })) +
		each([0, 60, 120, 180, 240, 300], (turn) =>
			place(area("M0 -44L3.5 -34L0 -28L-3.5 -34Z", lighter(colour, 0.6)), { x: -94, y: -46, turn }),
		),
};
