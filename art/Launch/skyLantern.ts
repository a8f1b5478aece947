/*
 * Layers a glow, a tapered paper body, two fold lines and a pale oval at the lower opening, from
 * back to front, around 0,0.
 */
import { area, halo, linear, oval } from "../Kit";

/** Draws a floating paper lantern. 0,0 is its middle. */
export function skyLantern(): string {
	const light = oval(0, 0, [74, 80], halo("#ffc65a", 0.55));
	const paper = area("M-25 -30Q-20 -42 0 -42Q20 -42 25 -30L19 32Q0 39 -19 32Z", linear("#ff8f4a", "#ffe28a"));
	const folds = `<path d="M-9 -41L-7 36M9 -41L7 36" stroke="#d9542e" stroke-width="2" opacity=".45"/>`;
	return light + paper + folds + oval(0, 32, [19, 5], "#fff6c8");
}
