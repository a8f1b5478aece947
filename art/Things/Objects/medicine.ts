import {
	area,
	darker,
	dot,
	each,
	lighter,
	line,
	linear,
	oval,
	PALETTE,
	place,
	radial,
	shaded,
	shadedRound,
} from "../../Kit";

/** Draws a little jar and three red pills, about 100 units large, around 0,0. */
export function pills(): string {
	return (
		area("M-30 -22Q-42 -8 -40 14Q-38 38 -10 40Q20 38 20 14Q22 -8 10 -22Z", radial("#ffffff", "#a9c3ee", { x: 0.35 })) +
		line("M-34 6q8 8 15 1t15 1t15 -2", "#5b86d8", 4) +
		area("M-32 -20Q-34 -30 -26 -34Q-10 -46 6 -34Q14 -30 12 -20Q-10 -12 -32 -20Z", shaded(PALETTE.red, 0.4)) +
		line("M-30 -21Q-10 -13 10 -21", PALETTE.gold, 4) +
		each(
			[
				[30, 32],
				[13, 36],
				[24, 18],
			],
			([x, y]) => dot(x, y, 11, shadedRound("#ff6a55", 0.3)) + dot(x - 4, y - 4, 2.6, "#fff"),
		)
	);
}

/** Draws a bottle with a stopper and a green, glowing liquid, about 100 units large, around 0,0. */
export function vial(): string {
	return (
		area(
			"M-8 -30H8V-14Q34 -4 34 18Q34 44 0 44Q-34 44 -34 18Q-34 -4 -8 -14Z",
			radial("#f4fffb", "#9fdcd6", { x: 0.35 }),
		) +
		area("M-28 10Q-14 2 0 10T28 10Q32 38 0 38Q-32 38 -28 10Z", linear("#b8ff9a", "#2fae7c")) +
		dot(-10, 24, 4, "#eaffd8") +
		dot(8, 18, 3, "#eaffd8") +
		dot(12, 29, 2.4, "#eaffd8") +
		line("M-25 8Q-24 -2 -14 -7", "#fff", 5, 0.9) +
		line("M-10 -21H10", PALETTE.gold, 6) +
		area("M-9 -46Q0 -50 9 -46L7 -29H-7Z", shaded(PALETTE.wood, 0.4))
	);
}

/** Draws a bronze cauldron over a fire, about 100 units large, around 0,0. */
export function furnace(): string {
	const bronze = "#c58a3a";
	return (
		area(
			"M-16 46Q-24 34 -12 24Q-12 32 -6 30Q-6 20 2 14Q2 26 8 28Q14 26 13 20Q26 34 16 46Z",
			linear("#ffe27a", "#f0533c"),
		) +
		line("M-28 20L-34 45M28 20L34 45", darker(bronze, 0.3), 9) +
		line("M-30 -14Q-46 -14 -42 -32M30 -14Q46 -14 42 -32", darker(bronze, 0.15), 7) +
		area("M-38 -14Q-40 26 0 27Q40 26 38 -14Z", radial(lighter(bronze, 0.6), darker(bronze, 0.3), { x: 0.35 })) +
		area("M-42 -20H42Q43 -10 38 -10H-38Q-43 -10 -42 -20Z", shaded(bronze, 0.5)) +
		area("M-34 -20Q-30 -38 0 -38Q30 -38 34 -20Z", shaded(PALETTE.teal, 0.4)) +
		dot(0, -41, 6, shadedRound(PALETTE.gold)) +
		oval(0, 6, [12, 9], darker(bronze, 0.45)) +
		oval(0, 7, [7, 5], "#ffb93a") +
		line("M-29 2Q-28 12 -20 17", "#fff", 4, 0.5)
	);
}

/** Draws four silver needles in a strip of red cloth, about 100 units large, around 0,0. */
export function needles(): string {
	const needle = (x: number) =>
		line(`M${x} -30L${x} 50`, "#c3cfe8", 5) +
		line(`M${x - 1} -26V44`, "#fff", 1.8) +
		line(`M${x} -50V-26`, "#7c8fc0", 8) +
		line(`M${x - 4} -44h8M${x - 4} -37h8M${x - 4} -30h8`, "#dfe7f7", 2.4);
	const cloth =
		area("M-36 4Q0 12 36 4V22Q0 30 -36 22Z", shaded(PALETTE.red, 0.35)) + line("M-32 13Q0 20 32 13", PALETTE.gold, 2.6);
	return place(each([-24, -8, 8, 24], needle) + cloth, { turn: 38 });
}
