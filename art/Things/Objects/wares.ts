import {
	area,
	darker,
	dot,
	each,
	lighter,
	line,
	linear,
	PALETTE,
	place,
	radial,
	shaded,
	shadedRound,
	times,
} from "../../Kit";

/** Draws an umbrella of oiled paper, about 100 units large, around 0,0. */
export function paperUmbrella(): string {
	const upright =
		line("M0 -30V42", PALETTE.darkWood, 5) +
		area(
			"M-48 -2Q-38 -44 0 -46Q38 -44 48 -2Q36 -10 24 -2Q12 -10 0 -2Q-12 -10 -24 -2Q-36 -10 -48 -2Z",
			shaded("#f0644c", 0.4),
		) +
		line("M0 -45Q-20 -30 -24 -4M0 -45Q20 -30 24 -4M0 -45V-4", "#fff", 2.4, 0.5) +
		each([-32, -11, 12, 33], (x) => dot(x, -18, 3.6, "#ffe3a0")) +
		line("M0 -47v-4", PALETTE.gold, 5);
	return place(upright, { turn: 24, x: -2 });
}

/** Draws a roll of bamboo strips, an old form of book, about 100 units large, around 0,0. */
export function bambooSlips(): string {
	const strip = (index: number) =>
		area(`M${-34 + index * 11.5} -32h10v64h-10Z`, linear("#f0d58a", "#c89a4c")) +
		line(`M${-29 + index * 11.5} -22v7m0 5v9m0 6v6`, "#6b4526", 2.4, 0.8);
	return (
		times(6, strip) +
		line("M-35 -17H35M-35 19H35", PALETTE.red, 4.4) +
		area("M33 -36Q46 -36 46 0Q46 36 33 36Q24 30 24 0Q24 -30 33 -36Z", shaded("#d7a858", 0.4)) +
		line("M33 -19q8 2 12 1M33 20q8 2 12 -1", PALETTE.red, 4.4) +
		line("M-35 19q-8 8 -3 18", PALETTE.red, 3.6)
	);
}

/** Draws a ring of jade on a red cord, about 100 units large, around 0,0. */
export function jadePendant(): string {
	const jade = "#5fc99a";
	return (
		line("M0 -28V-46M0 -46q-8 -4 -3 -7M0 -46q8 -4 3 -7", PALETTE.red, 4) +
		dot(0, -4, 27, radial(lighter(jade, 0.65), darker(jade, 0.3), { x: 0.35 })) +
		dot(0, -4, 9, "#a8542f") +
		dot(0, -4, 6.5, "#fbe9c6") +
		line("M-18 -10Q-16 -20 -7 -24", "#fff", 5, 0.75) +
		line("M13 8q6 -3 7 -10M-14 8q4 5 9 6", darker(jade, 0.35), 2.6, 0.6) +
		dot(0, 28, 4.5, shadedRound(PALETTE.gold)) +
		area("M-7 32H7L10 52L4 49L0 53L-4 49L-10 52Z", shaded(PALETTE.red, 0.4))
	);
}

/** Draws a pair of high boots, about 100 units large, around 0,0. */
export function warBoots(): string {
	const boot =
		area("M-12 -40H12L14 10Q18 22 12 32H-28Q-42 32 -42 18Q-34 16 -30 10Q-16 10 -12 -8Z", shaded("#8a5a3c", 0.45)) +
		area("M-42 27Q-30 31 12 29L13 37H-26Q-40 37 -42 27Z", "#4a3b4f") +
		area("M-15 -46H15L14 -32H-14Z", shaded(PALETTE.gold, 0.4)) +
		line("M-11 -14Q2 -10 13 -14M-13 -4Q2 0 13 -4", PALETTE.gold, 3.6) +
		line("M-6 -28V-20", "#fff", 4, 0.5);
	return place(boot, { x: 26, y: -2, scale: 0.94 }) + place(boot, { x: 0, y: 6 });
}

/** Draws an axe with two blades, about 100 units large, around 0,0. */
export function battleAxe(): string {
	const blade = area("M4 -34Q20 -36 34 -50Q48 -26 34 -2Q20 -14 4 -14Z", linear("#ffffff", "#8fa5cc", { x: 1 }));
	const upright =
		line("M0 -44V50", PALETTE.darkWood, 8) +
		line("M-1 14V40", PALETTE.red, 8.5) +
		blade +
		place(blade, { mirrored: true }) +
		line("M36 -44Q45 -26 35 -8M-36 -44Q-45 -26 -35 -8", "#fff", 3, 0.9) +
		area("M-8 -38H8V-10H-8Z", shaded(PALETTE.gold, 0.4)) +
		dot(0, -24, 4.5, shadedRound(PALETTE.red));
	return place(upright, { turn: 32, scale: 0.92 });
}

/** Draws a bundle of hay with a red cord, about 100 units large, around 0,0. */
export function hay(): string {
	const [straw, grass] = ["#f1d25c", "#a9c94a"];
	const stalks = [-40, -30, -20, -10, 0, 10, 20, 30, 40];
	return (
		area(
			"M-9 10Q-24 -16 -42 -34Q0 -56 42 -34Q24 -16 9 10Q18 28 28 42H-28Q-18 28 -9 10Z",
			shaded(darker(grass, 0.2), 0.3),
		) +
		each(stalks, (x, i) => {
			const colour = i % 2 ? grass : straw;
			return line(`M${x * 0.2} 10Q${x * 0.5} -16 ${x} ${-46 + Math.abs(x) * 0.35}`, colour, 6.5);
		}) +
		each(stalks, (x, i) => line(`M${x * 0.2} 10L${x * 0.7} 43`, i % 2 ? straw : grass, 6)) +
		line("M-11 7Q0 12 11 7M-11 14Q0 19 11 14", PALETTE.red, 6)
	);
}
