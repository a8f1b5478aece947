/*
 * Stacks the dragon in three layers, with the tail behind the trunk and the head in front. The
 * layers overlap on purpose: the trunk reaches up to y -42 and the head down to about -37, so no
 * gap shows at the neck.
 */
import { area, darker, dot, INK, lighter, line, PALETTE, shaded, shadedRound } from "../../Kit";
import { crown, eyes, horn } from "../features";
import type { DrawMonster, Look } from "../Look";

export const drawDragon: DrawMonster = (look) => drawTail(look) + drawTrunk(look) + drawHead(look);

function drawTail({ colour, quality }: Look): string {
	// The wing starts at 18, -30, just inside the trunk's outline, so the trunk hides its root. It
	// appears from quality 2.
	const wing = area("M18 -30Q48 -60 54 -32Q46 -34 42 -25Q35 -29 28 -20Z", shaded(darker(colour, 0.12)));
	return (
		area("M14 -6Q52 -4 50 -28Q48 -44 34 -40Q42 -22 14 -24Z", shaded(colour)) +
		area("M32 -39l10 -11l4 13Z", PALETTE.red) +
		(quality > 1 ? wing : "")
	);
}

function drawTrunk({ colour }: Look): string {
	return (
		area("M26 0Q30 -40 0 -42Q-30 -40 -26 0Q0 6 26 0Z", shaded(colour)) +
		area("M12 0Q14 -26 -4 -26Q-18 -24 -16 0Q-2 4 12 0Z", lighter(colour, 0.7)) +
		line("M8 -8h-20M8 -16h-20", darker(colour, 0.2), 1.8, 0.45)
	);
}

function drawHead({ colour, quality, isAttacking }: Look): string {
	// Horns have two sizes only, changing at quality 3.
	const size = quality > 2 ? 1.25 : 0.85;
	return [
		area("M8 -84l-3 -15l-6 9l-8 -9l-2 14Z", PALETTE.red),
		horn({ x: 14, y: -78, size }, 1, PALETTE.gold),
		horn({ x: -17, y: -78, size }, -1, PALETTE.gold),
		area("M30 -58Q30 -87 -2 -87Q-34 -87 -33 -58Q-32 -38 -4 -37Q28 -38 30 -58Z", shadedRound(colour, 0.45)),
		isAttacking ? area("M8 -42Q-6 -28 -22 -41Z", "#8a2f3a") : "",
		area("M12 -48Q-4 -58 -25 -50Q-28 -38 -8 -37Q9 -38 12 -48Z", lighter(colour, 0.55)),
		dot(-4, -49, 1.9, INK) + dot(-14, -49, 1.9, INK),
		eyes({ x: -5, y: -65, gap: 12, isAttacking }),
		line("M12 -43Q30 -40 34 -30M-24 -43Q-40 -42 -42 -32", PALETTE.gold, 3),
		quality > 3 ? crown({ x: -1, y: -87, size: 0.9 }) : "",
	].join("");
}
