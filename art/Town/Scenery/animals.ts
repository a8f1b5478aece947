/*
 * Each function joins its parts from back to front and passes them to `outlined`, so that the
 * animal gets one line around its whole shape. Shadows and the ripple stay outside that call and
 * therefore have no outline. The order of the parts matters, because later ones hide the ends of
 * earlier ones.
 */
import { area, dot, line, outlined, oval, PALETTE, shaded, shadedRound, shadow } from "../../Kit";

/**
 * The white dot sits up and to the left of the middle in every eye, so the light seems to come
 * from the same side.
 */
const eye = (x: number, y: number) => dot(x, y, 2.2, "#3a2218") + dot(x - 0.7, y - 0.8, 0.8, "#fff");

/** Draws a duck on the water. */
export function duck(): string {
	const ripple = `<ellipse cy="1" rx="25" ry="6" fill="none" stroke="#e6fbff" stroke-width="2.4" opacity=".8"/>`;
	const body = area("M-16 -4Q-18 -16 -4 -16Q10 -16 22 -20Q20 0 2 1Q-14 2 -16 -4Z", shaded("#fff6df"));
	const head =
		dot(-11, -22, 9.5, shadedRound("#4fae7a")) + area("M-19 -22L-28 -18L-19 -16Z", PALETTE.orange) + eye(-14, -24);
	return (
		ripple + outlined(body + line("M-12 -13q3 3 8 1", "#fff", 3) + line("M2 -8q8 3 14 -4", "#d9b98a", 2.4) + head, 1.6)
	);
}

export function hen(): string {
	// The legs start at -6, inside the body, which is painted later and hides their upper ends.
	const legs = line("M-2 -6V0M6 -6V0", PALETTE.orange, 2.6);
	const body = area("M-13 -14Q-14 -26 -4 -24Q6 -16 14 -28Q22 -24 18 -12Q12 -2 2 -3Q-12 -3 -13 -14Z", shaded("#fffaf0"));
	const head =
		dot(-9, -26, 7.5, shadedRound("#fffaf0")) +
		area("M-13 -33q1 -6 4 -2q3 -6 5 0l-1 3h-7Z", "#ee4f3a") +
		area("M-16 -26l-6 3 6 2Z", PALETTE.gold);
	return (
		shadow({ x: 2, rx: 15, ry: 4 }) +
		outlined(legs + body + head + eye(-11, -27) + line("M3 -14q6 3 9 -3", "#e0cfae", 2.2), 1.6)
	);
}

export function cat(): string {
	const tail = line("M13 -5q14 -2 9 -18", "#f0a24a", 5.5);
	const body = area("M-9 0Q-12 -20 0 -24Q16 -22 15 0Z", shaded("#f5b05a"));
	// The face is painted over the lower ends of the ears, so they seem to grow out of the head.
	const ears = area("M-15 -30L-15 -42L-7 -36ZM7 -30L7 -42L-1 -36Z", "#f0a24a");
	const face =
		oval(-4, -29, [12, 10.5], shadedRound("#f8bd6c")) +
		eye(-8.5, -30) +
		eye(0.5, -30) +
		line("M-6 -25.500q2 2 4 0", "#a8561f", 1.4);
	const stripes = line("M-4 -39v4M4 -14q5 -1 8 2M5 -8q5 -1 8 1", "#d97f2c", 2.2);
	// The shadow is moved 3 units to the right because the body spans -9 to 15 at the ground, and
	// its middle is 3.
	return (
		shadow({ x: 3, rx: 18, ry: 4 }) +
		outlined(tail + body + ears + face + stripes + oval(-4, -3, [6, 3.4], "#fff3df"), 1.6)
	);
}

/** Draws a cat that sleeps on a cushion. 0,0 is near the middle of the cushion's lower edge. */
export function sleepingCat(): string {
	const cushion = oval(0, -9, [45, 12], shaded(PALETTE.red, 0.35)) + line("M-38 -10Q0 4 38 -10", "#ffd98a", 2.4, 0.9);
	const body = oval(7, -27, [30, 20], shadedRound("#f8bd6c"));
	// The second line repaints the last 6 units of the tail in a pale colour, at the same width,
	// as its tip. Both come after the body, so the tail lies in front of it.
	const tail = line("M33 -18Q24 -6 2 -12", "#f0a24a", 8) + line("M8 -11L2 -12", "#fff3df", 8);
	const ears = area("M-33 -36L-36 -50L-24 -43ZM-12 -40L-6 -52L-3 -38Z", "#f0a24a");
	const head = oval(-18, -30, [17, 14], shadedRound("#fac478"));
	// The closed eyes are two curves that sag downwards, used here in place of `eye`.
	const face =
		line("M-29 -29q3 3 6 0M-17 -29q3 3 6 0", "#5a2f18", 1.9) +
		line("M-22 -23q2 2 4 0", "#a8561f", 1.5) +
		oval(-29, -24, [3, 1.8], "#f7a08a") +
		oval(-9, -24, [3, 1.8], "#f7a08a");
	const stripes = line("M-19 -43v5M10 -46q3 4 1 9M20 -42q3 4 0 9M29 -34q1 4 -2 7", "#d97f2c", 2.8);
	return outlined(cushion + body + stripes + tail + ears + head + face, 1.9);
}
