/*
 * Draws two dishes as layered SVG shapes around 0,0. Later shapes cover earlier ones, and both
 * drawings use this to suggest depth.
 */
import { area, darker, dot, each, lighter, line, oval, radial, shaded } from "../../Kit";

/** Draws a round bread with sesame, about 100 units large, around 0,0. */
export function flatbread(): string {
	// Each seed is x, y and its turn in degrees around its own middle.
	const sesame = [
		[-22, -12, 20],
		[-6, -22, 70],
		[14, -18, 110],
		[26, -2, 40],
		[-14, 4, 120],
		[6, 0, 10],
		[20, 14, 80],
		[-26, 14, 50],
		[-4, 18, 150],
	];
	// The darker oval has the same size but lies 5 units lower, so it shows as a thick lower
	// crust.
	return (
		oval(0, 5, [45, 38], darker("#d98a3c", 0.2)) +
		oval(0, 0, [45, 38], radial("#ffe2a0", "#dd8f3f", { x: 0.42, y: 0.35 })) +
		`<ellipse rx="34" ry="27" fill="none" stroke="#c9762f" stroke-width="3" stroke-dasharray="9 6" opacity=".5"/>` +
		each(
			sesame,
			([x, y, turn]) =>
				`<ellipse cx="${x}" cy="${y}" rx="4.5" ry="2.6" fill="#fff6dc" transform="rotate(${turn} ${x} ${y})"/>`,
		) +
		line("M-32 -14Q-26 -25 -14 -29", "#fff", 4.5, 0.6)
	);
}

/** Draws a bowl of soup with a ginseng root, about 100 units large, around 0,0. */
export function ginsengSoup(): string {
	const root = "M-14 -16Q-26 -24 -22 -34M-6 -14Q-8 -34 4 -40M6 -16Q20 -20 26 -32M14 -14L30 -18";
	// The root is drawn twice, wide and then narrow, for a light core. The bowl comes later: its
	// front edge sags to y 0 in the middle and hides the dark oval, which reaches y 3.
	return (
		line("M-16 -46q-5 -6 0 -12M14 -48q-5 -6 0 -12", "#ffffff", 4.5, 0.8) +
		oval(0, -10, [44, 13], darker("#6f8fd0", 0.25)) +
		oval(0, -11, [39, 10], shaded("#eebf62")) +
		line(root, "#e9c48a", 8) +
		line(root, "#f7e0b4", 3) +
		dot(8, -40, 4, "#f2564a") +
		area("M-44 -10Q-42 34 -16 40H16Q42 34 44 -10Q0 10 -44 -10Z", radial("#ffffff", "#c6d6f4", { x: 0.35 })) +
		line("M-34 12q8 8 16 2t16 2t16 -2t16 -4", "#5b86d8", 4) +
		area("M-18 39h36l3 7h-42Z", lighter("#7f9fe0", 0.3))
	);
}
