/*
 * Makes two sets of pictures: a round medal for each player title and a ribbon with a numeral for
 * each step. A title number sets the grade, and the grade sets both the ring colour and the number
 * of leaves.
 */
import {
	type Art,
	area,
	clipped,
	darker,
	dot,
	each,
	lighter,
	line,
	outlined,
	PALETTE,
	type Picture,
	place,
	QUALITY,
	radial,
	shaded,
	text,
} from "../Kit";
import { PICTURES } from "../Things/Paths";
import { drawPerson } from "./drawPerson";
import { playerPerson } from "./townsfolk";

const NUMERALS = "一二三四五六七八九十";

const titles = PICTURES.playerTitle.ids.map((title): [string, Picture] => [
	PICTURES.playerTitle.path(title),
	{ size: [128, 128], origin: [64, 64], draw: () => medal(title) },
]);
/**
 * Step 1 takes the first numeral, so step ids must stay within 1 to 10.
 */
const steps = PICTURES.playerStep.ids.map((step): [string, Picture] => [
	PICTURES.playerStep.path(step),
	{ size: [60, 34], origin: [30, 17], draw: () => ribbon(NUMERALS[step - 1]) },
]);

export default { group: "Titles", pictures: Object.fromEntries([...titles, ...steps]) } satisfies Art;

/** Draws the medal of a title: the player's portrait in a ring with leaves. 0,0 is the middle. */
function medal(title: number): string {
	// Two titles share a grade: 1 and 2 give grade 1 (wood), 9 and 10 give grade 5 (gold).
	const grade = Math.ceil(title / 2);
	const ring = [PALETTE.wood, QUALITY[1], QUALITY[2], QUALITY[3], PALETTE.gold][grade - 1];
	const portrait = place(drawPerson(playerPerson(title)), { y: 54, scale: 0.86 });
	const disc = dot(0, 0, 36, radial(lighter(ring, 0.9), lighter(ring, 0.4), { x: 0.5, y: 0.4 }));
	const frame = dot(0, 0, 43, shaded(ring, 0.5)) + dot(0, 0, 37.5, darker(ring, 0.35));
	// The clip is a half circle below 0 and a rectangle up to -56 above it, so the head may rise
	// over the ring while the shoulders stay inside.
	return (
		outlined(leaves(grade) + frame, 2) + clipped(disc + portrait, `<path d="M-36 0V-56H36V0A36 36 0 0 1 -36 0Z"/>`)
	);
}

/** Draws the leaves on both sides of a medal. Medals of a higher grade have more leaves. */
function leaves(grade: number): string {
	const leaf = area("M0 2Q-9 -6 0 -18Q9 -6 0 2Z", shaded(grade > 4 ? PALETTE.red : PALETTE.gold, 0.4));
	const half = each(
		Array.from({ length: grade + 1 }, (_, i) => i),
		(i) => {
			// The angle is in radians from the bottom of the ring. The first leaf, at 0.5, sits
			// near -21,38, and later ones climb the left side.
			const angle = 0.5 + i * 0.36;
			return place(leaf, { x: -43 * Math.sin(angle), y: 43 * Math.cos(angle), turn: 205 + (angle * 180) / Math.PI });
		},
	);
	return half + place(half, { mirrored: true });
}

function ribbon(numeral: string): string {
	const band =
		area("M-28 -11H28L22 0L28 11H-28L-22 0Z", shaded(PALETTE.red, 0.4)) + line("M-20 -8H20M-20 8H20", "#ffd777", 1.8);
	return outlined(band, 1.8) + text(numeral, { y: 8, size: 22, strokeWidth: 5, stroke: "#8f2018" });
}
