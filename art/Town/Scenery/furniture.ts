/*
 * Builds small street objects as strings of SVG markup, each around its own 0,0. Parts are joined
 * from back to front and passed through `outlined`, while a shadow or ripple comes before that
 * group and so lies underneath. The functions share no state and don't call each other, so one can
 * change without touching the rest.
 */
import {
	area,
	darker,
	each,
	icon,
	lighter,
	line,
	outlined,
	oval,
	PALETTE,
	shaded,
	shadow,
	text,
	times,
} from "../../Kit";
import { hayBale, lantern, pillar, roof } from "../Parts";

/** Draws a post with a lantern on its right side. */
export function lanternPost(): string {
	const post = line("M0 0V-66h17", PALETTE.darkWood, 6);
	return shadow({ rx: 10, ry: 4 }) + outlined(post + lantern({ x: 16, y: -53, scale: 0.85 }), 1.8);
}

/** Draws a string of lanterns between two posts. */
export function garland(): string {
	const posts =
		pillar({ x: -54, height: 108, width: 7, colour: PALETTE.darkWood }) +
		pillar({ x: 54, height: 108, width: 7, colour: PALETTE.darkWood });
	// Hangs the lanterns along the sag of the rope. The squared term lifts the outer ones: x = ±34
	// gives -92 - 8.9 + 6 = -94.9, while x = ±12 gives about -87.1. Change this curve together
	// with the rope's path below.
	const lights = each([-34, -12, 12, 34], (x) => lantern({ x, y: -92 + (x * x) / -130 + 6, scale: 0.74 }));
	const feet = shadow({ x: -54, rx: 10, ry: 4 }) + shadow({ x: 54, rx: 10, ry: 4 });
	return feet + outlined(posts + line("M-54 -106Q0 -84 54 -106", PALETTE.darkWood, 2.6) + lights, 1.8);
}

/** Draws a flat boat with a straw roof. */
export function boat(): string {
	const ripple = `<ellipse cy="2" rx="58" ry="9" fill="none" stroke="#e6fbff" stroke-width="2.6" opacity=".7"/>`;
	const hull = area("M-54 -16Q-40 -10 0 -10Q40 -10 56 -20Q48 4 0 5Q-44 4 -54 -16Z", shaded(PALETTE.wood));
	// The straw line repeats the top curve of the hut one unit higher, so both paths must change
	// together.
	const hut = area("M-22 -12V-24Q0 -44 24 -24V-12Z", shaded("#e6b85c")) + line("M-22 -25Q0 -45 24 -25", "#b98632", 4);
	const lamp = line("M40 -16V-40h8", PALETTE.darkWood, 3.4) + lantern({ x: 48, y: -32, scale: 0.6 });
	return ripple + outlined(lamp + hut + hull + line("M-46 -10Q0 0 48 -12", lighter(PALETTE.wood, 0.5), 2.6), 1.8);
}

export function fence(): string {
	// Posts stand 24 apart, at x = -36, -12, 12 and 36. The rails run to ±42, so they stick out
	// past the end posts.
	const posts = times(4, (post) => pillar({ x: -36 + post * 24, height: 26, width: 7, colour: PALETTE.wood }));
	const rails = line("M-42 -18H42M-42 -8H42", lighter(PALETTE.wood, 0.15), 4.5);
	return shadow({ rx: 46, ry: 5 }) + outlined(rails + posts, 1.8);
}

export function bench(): string {
	const legs = line("M-18 0V-10M18 0V-10", PALETTE.darkWood, 5);
	const seat = `<rect x="-26" y="-16" width="52" height="8" rx="3" fill="${shaded(PALETTE.wood)}"/>`;
	const back = `<rect x="-25" y="-32" width="50" height="7" rx="3" fill="${shaded(PALETTE.wood)}"/>`;
	// The seat comes last because it covers the tops of the legs, at -10, and the lower ends of
	// the back's supports, at -12.
	return (
		shadow({ rx: 30, ry: 6 }) + outlined(line("M-20 -12V-30M20 -12V-30", PALETTE.darkWood, 4) + back + legs + seat, 1.8)
	);
}

export function well(): string {
	const stone = shaded(PALETTE.stone, 0.35);
	const ring =
		area("M-26 -22V0Q0 12 26 0V-22Z", stone) +
		oval(0, -22, [26, 9], lighter(PALETTE.stone, 0.5)) +
		oval(0, -21, [19, 6], "#3f87b8");
	const posts = pillar({ x: -21, y: -18, height: 46, width: 6 }) + pillar({ x: 21, y: -18, height: 46, width: 6 });
	const joints = line("M-24 -8Q0 3 24 -8M-10 -12v10M10 -12v10", darker(PALETTE.stone, 0.4), 1.5, 0.6);
	const top = roof({ y: -82, ridge: 26, width: 78, height: 24, colour: PALETTE.orange, rows: 6, knob: false });
	return shadow({ rx: 36, ry: 9 }) + outlined(ring + joints + line("M0 -58V-30", PALETTE.darkWood, 2) + posts + top, 2);
}

export function signpost(): string {
	const arrow = (y: number, path: string) => area(`M0 ${y}${path}`, shaded(PALETTE.wood));
	// The upper board reaches from x = -4 to a tip at 43, the lower one from 6 to a tip at -39.
	// `H` is absolute, so both boards fit a post at x = 0.
	const boards = arrow(-58, "h34l9 9 -9 9H-4v-18Z") + arrow(-36, "H-30l-9 9 9 9H6v-18Z");
	const words = text("斗兽场", { x: 17, y: -45, size: 11 }) + text("酒馆", { x: -14, y: -23, size: 11 });
	return (
		shadow({ rx: 12, ry: 4 }) +
		outlined(pillar({ height: 66, width: 7, colour: PALETTE.darkWood }) + boards, 1.8) +
		words
	);
}

export function stall(): string {
	const cloth = area("M-34 -56H34L42 -38H-42Z", shaded(PALETTE.red)) + area("M-12 -56H12L15 -38H-15Z", "#fff6e2");
	const table = `<rect x="-34" y="-18" width="68" height="18" rx="3" fill="${shaded(PALETTE.wood)}"/>`;
	const poles =
		pillar({ x: -32, height: 54, width: 5, colour: PALETTE.darkWood }) +
		pillar({ x: 32, height: 54, width: 5, colour: PALETTE.darkWood });
	const buns =
		icon("steaming-bowl", { x: -16, y: -24, size: 22, outline: 0 }) +
		icon("pot-of-food", { x: 12, y: -25, size: 26, outline: 0 });
	// The cloth comes last: it spans -56 to -38 and so hides the tops of the poles.
	return shadow({ rx: 44, ry: 8 }) + outlined(poles + table + buns + cloth, 2);
}

export const hay = () =>
	shadow({ rx: 42, ry: 8 }) + outlined(hayBale({ x: -18 }) + hayBale({ x: 20 }) + hayBale({ x: 1, y: -19 }), 1.8);
