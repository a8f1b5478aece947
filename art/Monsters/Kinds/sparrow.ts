/*
 * Paints a small bird back to front, with the tail first so that the body hides the roots of its
 * feathers. An attack replaces the folded wing with a raised one and opens the beak.
 */
import { area, darker, dot, lighter, line, PALETTE, shaded, shadedRound, times } from "../../Kit";
import { beak, cheeks, crown, eyes } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a bird that stands on 0,0. The tail has more feathers at a higher quality. */
export const drawSparrow: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	// The feather crest and the crown exclude each other: qualities 1 to 3 have the crest, quality
	// 4 the crown. The line on the wing belongs to the folded wing only, since the plus sign binds
	// tighter than the conditional.
	return [
		drawTail(look),
		line("M8 0v8m5 0h-10M-14 0v8m5 0h-10", PALETTE.orange, 4),
		quality < 4
			? area(
					"M6 -72Q14 -92 4 -95Q0 -86 -2 -78Q-4 -96 -14 -95Q-14 -82 -10 -73Z",
					shaded(quality > 2 ? PALETTE.gold : PALETTE.red),
				)
			: "",
		area("M32 -32Q32 -74 -3 -74Q-38 -72 -36 -30Q-32 2 -2 2Q30 0 32 -32Z", shadedRound(colour, 0.45)),
		area("M12 -14Q8 -36 -10 -34Q-28 -32 -26 -12Q-16 0 -4 -1Q8 -2 12 -14Z", lighter(colour, 0.75)),
		isAttacking
			? area("M20 -42Q46 -66 54 -44Q44 -24 18 -24Z", shaded(darker(colour, 0.1)))
			: area("M26 -40Q48 -26 36 -8Q18 -8 10 -28Z", shaded(darker(colour, 0.1))) +
				line("M34 -21q-9 2 -14 -4", darker(colour, 0.4), 2),
		eyes({ x: -10, y: -51, gap: 11, isAttacking }),
		beak({ x: -11, y: -42, isOpen: isAttacking }),
		cheeks({ x: -10, y: -41, gap: 20 }),
		quality > 3 ? crown({ x: -4, y: -76, size: 0.9 }) : "",
	].join("");
};

function drawTail({ colour, quality }: Look): string {
	// All feathers share one root near 18,-6, and each step of i lifts the tip by 15 and moves it
	// out by 2. For i = 2 the tip is at 60,-44 and its dot at 55,-45.
	return times(quality + 1, (i) => {
		const feather = `M20 -16Q${50 + i * 3} ${-22 - i * 15} ${56 + i * 2} ${-14 - i * 15}Q46 ${-2 - i * 8} 18 -6Z`;
		return (
			area(feather, shaded(i % 2 ? PALETTE.gold : darker(colour, 0.08))) +
			dot(51 + i * 2, -15 - i * 15, 3.5, PALETTE.teal)
		);
	});
}
