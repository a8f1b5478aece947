/*
 * Paints an owl back to front: feet and ear tufts, body, belly with feather marks, wings, then the
 * face. The wings come after the belly because they overlap its sides, and before the eye discs so
 * that the face stays in front. An attack swaps the folded wings for spread ones.
 */
import { area, darker, dot, each, lighter, line, mix, PALETTE, shaded, shadedRound } from "../../Kit";
import { beak, crown, eyes } from "../features";
import type { DrawMonster, Look } from "../Look";

export const drawOwl: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	const disc = mix(lighter(colour, 0.72), "#fff2d8", 0.4);
	// Height of the ear tips above the ground. At 100 they almost fill this kind's upward reach of
	// 101 in kinds.ts, so longer tufts need a larger reach too.
	const tuft = quality > 2 ? 100 : 92;
	return [
		line("M12 0v7m-5 0h10M-14 0v7m-5 0h10", PALETTE.orange, 5),
		area(`M20 -60L32 -${tuft}L4 -76ZM-26 -60L-38 -${tuft}L-10 -76Z`, shaded(darker(colour, 0.12))),
		area("M34 -40Q34 -80 -3 -80Q-40 -80 -40 -40Q-38 3 -3 3Q32 3 34 -40Z", shadedRound(colour, 0.45)),
		area("M18 -18Q16 -36 -3 -36Q-23 -36 -24 -18Q-20 0 -3 0Q14 0 18 -18Z", disc),
		each(
			[
				[-14, -22],
				[-3, -22],
				[8, -22],
				[-9, -13],
				[3, -13],
			],
			([x, y]) => line(`M${x - 3.5} ${y}q3.5 5 7 0`, darker(colour, 0.15), 2.2, 0.7),
		),
		drawWings(look),
		dot(8, -52, 15, disc) + dot(-18, -52, 15, disc),
		eyes({ x: -6, y: -52, size: 1.3, gap: 12.5, isAttacking }),
		beak({ x: -6, y: -46 }),
		quality > 3 ? crown({ x: -3, y: -79 }) : "",
	].join("");
};

function drawWings({ colour, quality, isAttacking }: Look): string {
	const folded = "M32 -48Q46 -30 34 -6Q22 -12 20 -34ZM-38 -48Q-52 -30 -40 -6Q-28 -12 -26 -34Z";
	const spread =
		"M28 -46Q50 -74 64 -52Q58 -48 58 -40Q48 -38 46 -28Q34 -24 26 -28ZM-34 -46Q-56 -74 -70 -52Q-64 -48 -64 -40Q-54 -38 -52 -28Q-40 -24 -32 -28Z";
	// The bars follow the outline of the folded wings, so the return below drops them when the
	// wings are spread.
	const bars =
		quality > 1
			? line("M36 -22q-6 2 -10 -4M38 -32q-7 2 -13 -4M-42 -22q6 2 10 -4M-44 -32q7 2 13 -4", lighter(colour, 0.6), 2.6)
			: "";
	return area(isAttacking ? spread : folded, shaded(darker(colour, 0.18), 0.4)) + (isAttacking ? "" : bars);
}
