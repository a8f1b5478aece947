import { area, darker, dot, INK, lighter, line, oval, place, shaded } from "../../Kit";

const COAT = "#c98a52";
const MANE = "#6b3f2a";

/**
 * Draws a horse that looks to the right. 0,0 is on the ground, between its legs. `gallop` is the moment of the gallop,
 * from 0 (start) to 1 (end). Without `gallop`, the horse stands still.
 */
export function horse(gallop?: number): string {
	const swing = gallop === undefined ? 0 : Math.sin(gallop * 2 * Math.PI) * 34;
	return [
		area("M-30 -44Q-50 -42 -48 -16Q-40 -18 -36 -28Z", shaded(MANE, 0.4)),
		leg(-18, -swing) + leg(16, swing),
		area("M-34 -36Q-34 -56 -10 -54H10Q28 -54 28 -34Q26 -18 4 -18H-18Q-34 -20 -34 -36Z", shaded(COAT, 0.4)),
		leg(-25, swing) + leg(22, -swing),
		area("M6 -46Q8 -66 18 -74L38 -60Q34 -44 26 -34Z", shaded(COAT, 0.4)),
		area("M8 -52Q2 -76 20 -84Q28 -86 30 -78Q20 -72 18 -52Q12 -44 8 -52Z", shaded(MANE, 0.4)),
		head(),
	].join("");
}

function leg(x: number, turn: number): string {
	const shape =
		area("M-5 -2H5V16Q5 20 2 20H-3Q-5 20 -5 16Z", shaded(darker(COAT, 0.12))) + area("M-5.5 14h11v6h-11Z", MANE);
	return place(shape, { x, y: -20, turn });
}

function head(): string {
	return [
		area("M20 -82L24 -96L31 -83Z", shaded(COAT)),
		area("M16 -68Q16 -86 32 -86Q46 -86 50 -72Q62 -70 62 -60Q61 -50 48 -50H32Q18 -52 16 -68Z", shaded(COAT, 0.45)),
		area("M48 -71Q62 -70 62 -60Q61 -50 48 -50Q42 -60 48 -71Z", lighter(COAT, 0.55)),
		dot(56, -62, 1.8, INK),
		line("M51 -54q4 1 7 -1", "#8a3b32", 2),
		oval(37, -70, [3.8, 5.2], "#432430") + dot(38.4, -72, 1.7, "#fff"),
		area("M24 -84Q36 -92 42 -82Q36 -78 32 -80Q28 -78 24 -84Z", shaded(MANE)),
		line("M44 -84Q40 -70 46 -52M17 -66Q30 -60 45 -62", "#d9483a", 2.6),
	].join("");
}
