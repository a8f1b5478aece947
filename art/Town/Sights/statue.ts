import { area, ball, dot, line, lite, PALETTE, vol } from "../../Kit";
import { standing } from "../Parts";

/** The town's golden hero with a raised sword, on a stone base. */
export function statue(): string {
	const gold = vol(PALETTE.gold, 0.45);
	const face = dot(-6, -96, 1.9, "#a8641c") + dot(6, -96, 1.9, "#a8641c") + line("M-3 -90q3 2.5 6 0", "#a8641c", 1.5);
	return standing(
		116,
		base(),
		area("M-22 -44Q-40 -70 -30 -92Q0 -78 20 -90Q36 -66 24 -44Z", vol("#e08f2c", 0.4)),
		area("M-19 -44q2 -28 12 -40h15q9 12 12 40Z", gold),
		line("M-17 -58h34", "#fff0b0", 4),
		line("M14 -76L27 -92", gold, 9),
		area("M24 -92L40 -142l7 -6l-1 10L33 -88Z", vol("#fff0b8", 0.3)) + line("M20 -96l18 8", "#c97a1e", 4.5),
		line("M-14 -74L-24 -58", gold, 9),
		dot(0, -97, 17, ball(PALETTE.gold)),
		area("M-17 -100Q-16 -118 0 -117Q16 -118 17 -100Q0 -112 -17 -100Z", vol("#e9a032")) +
			dot(0, -119, 7, ball("#e9a032")),
		face,
	);
}

function base(): string {
	const stone = `<rect x="-46" y="-16" width="92" height="21" rx="4" fill="${vol(PALETTE.stone)}"/>
		<rect x="-34" y="-44" width="68" height="30" rx="3" fill="${vol("#d7d0dc", 0.25)}"/>`;
	const laurel = line("M-12 -24q-6 -8 0 -15M12 -24q6 -8 0 -15", PALETTE.green, 3.4);
	return stone + line("M-42 -12h84", lite(PALETTE.stone, 0.6), 2) + laurel + dot(0, -30, 8, ball(PALETTE.gold));
}
