import { area, linear, oval } from "../../Kit";

export function cloud(): string {
	const puffs = oval(-46, 6, [44, 24], "#fff") + oval(0, -8, [48, 32], "#fff") + oval(48, 6, [44, 24], "#fff");
	return `<g opacity=".93">${puffs}</g>${area("M-84 16Q0 36 86 16Q50 34 0 32Q-50 34 -84 16Z", "#b9dcf4", 0.8)}`;
}

/** Draws a paper lantern that floats in the sky. */
export function skyLantern(): string {
	const light = `<g opacity=".3">${oval(0, -9, [24, 26], "#fff0a0")}</g>`;
	const paper = area("M-10 -22Q0 -29 10 -22L8 2H-8Z", linear("#ffd98a", "#f0703a"));
	return light + paper + oval(0, 2, [8, 2.6], "#fff6c0");
}

/** Draws a distant tower in pale colours. 0,0 is the middle of its lower edge. */
export function farTower(): string {
	const floors = [0, 1, 2, 3].map((floor) => {
		const [y, half] = [-floor * 22, 17 - floor * 3];
		const wall = area(`M${-half + 5} ${y}v-14h${2 * half - 10}v14Z`, "#e9f3e6");
		return (
			wall +
			area(
				`M${-half - 5} ${y - 12}Q${-half + 3} ${y - 15} ${-half + 6} ${y - 22}H${half - 6}Q${half - 3} ${y - 15} ${half + 5} ${y - 12}Z`,
				"#7fb8b0",
			)
		);
	});
	return floors.join("") + area("M-2 -86L0 -104L2 -86Z", "#7fb8b0");
}
