/*
 * Draws a happy and an angry face on the same round head, a disc of radius 36 around 0,4. Features
 * are added after the disc, since later shapes cover earlier ones.
 */
import { area, dot, each, INK, line, oval, PALETTE, place, shaded, shadedRound } from "../../Kit";

/**
 * The heart is centred near 0,0, so it can be turned and scaled in place.
 */
const HEART = "M0 10Q-14 0 -12 -8Q-8 -15 0 -7Q8 -15 12 -8Q14 0 0 10Z";

/** Draws the face of a happy hero, about 100 units large, around 0,0. */
export function happyFace(): string {
	return (
		dot(0, 4, 36, shadedRound("#ffcf4a", 0.5)) +
		line("M-21 -2q7 -9 14 0M7 -2q7 -9 14 0", INK, 5.5) +
		area("M-17 12H17Q14 29 0 29Q-14 29 -17 12Z", "#8a2f3a") +
		oval(0, 24, [9, 4.5], "#f08a86") +
		`<g opacity=".6">${oval(-26, 11, [6, 4], "#ff7d5d")}${oval(26, 11, [6, 4], "#ff7d5d")}</g>` +
		place(area(HEART, shaded("#ff5a72")), { x: 33, y: -31, turn: 16, scale: 1.35 }) +
		place(area(HEART, shaded("#ff5a72")), { x: -35, y: -32, turn: -16, scale: 0.95 })
	);
}

/** Draws the face of an angry hero, about 100 units large, around 0,0. */
export function angryFace(): string {
	// The puff grows to the right, away from the head. The left one is mirrored so that it also
	// points outwards, and both come before the head, which covers any overlap.
	const puff = dot(0, 0, 8, "#ffffff") + dot(9, -6, 9, "#ffffff") + dot(17, 1, 7, "#ffffff");
	return (
		place(puff, { x: 31, y: -26 }) +
		place(puff, { x: -31, y: -26, mirrored: true }) +
		dot(0, 4, 36, shadedRound("#f2684a", 0.5)) +
		line("M-24 -13L-7 -5M24 -13L7 -5", INK, 5.5) +
		each([-13, 13], (x) => oval(x, 4, [4.6, 6.4], INK) + dot(x - 1.5, 1.6, 1.8, "#fff")) +
		line("M-12 25Q0 14 12 25", INK, 5.5) +
		line("M20 -27h9M24.5 -31.5v9", PALETTE.white, 3.6, 0.9)
	);
}
