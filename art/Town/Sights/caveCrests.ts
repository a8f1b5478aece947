/*
 * Draws decorations that sit on or beside a cave's hill, as plain markup without shadow or outline
 * of their own.
 */
import { area, dot, icon, line, linear, oval, PALETTE, place, shaded, times } from "../../Kit";

/**
 * Draws two large horns for the hill of the dragon cave. For all functions in this file, 0,0 is the middle of the
 * cave's entrance, on the ground.
 */
export function dragonHorns(): string {
	const ivory = linear("#ffe9a8", "#d9903a");
	const horn = area(
		"M28 -112Q66 -128 62 -172Q92 -140 74 -104Q60 -84 40 -90ZM70 -140Q88 -146 92 -160Q100 -138 78 -126Z",
		ivory,
	);
	// The horn is drawn for the right side; mirroring it around x = 0 gives the left one.
	return horn + place(horn, { mirrored: true });
}

export function pineTops(): string {
	const pine = area("M0 -46L14 -18H8L20 4H-20L-8 -18H-14Z", shaded("#3f9d6a"));
	return place(pine, { x: -70, y: -94 }) + place(pine, { x: 62, y: -92, scale: 1.1 }) + place(pine, { x: 34, y: -122 });
}

export function pool(): string {
	return oval(70, 4, [34, 9], "#5fc4e8") + line("M54 2q8 -4 16 0M72 7q7 -3 14 0", "#e6fbff", 2.2, 0.8);
}

export function crater(): string {
	const rim = area("M-34 -118L-24 -158Q0 -148 26 -160L40 -112Z", shaded("#b5654f"));
	return rim + oval(0, -154, [25, 7], "#ffcf4a") + icon("fire", { y: -172, size: 44, outline: 0 });
}

export function lava(): string {
	const stream = "M-34 -128Q-44 -104 -36 -88Q-48 -76 -52 -56M36 -122Q50 -104 46 -84Q58 -74 60 -58";
	// The same path is drawn twice. The wide stroke must come first, so that 2.25 units of it
	// remain visible on each side of the bright one.
	return line(stream, "#f2622e", 8) + line(stream, "#ffc44a", 3.5);
}

export function featherFan(): string {
	const feather = (colour: string) =>
		area("M-5 0Q-16 -44 0 -72Q16 -44 5 0Z", shaded(colour, 0.4)) +
		dot(0, -56, 6, "#ffe27a") +
		dot(0, -56, 3, PALETTE.teal);
	const colours = ["#f58b3c", "#ee5f42", "#f9bf3b", "#e8578f", "#f9bf3b", "#ee5f42", "#f58b3c"];
	// Feathers turn around their base at 0,0. With i - 3 the middle one stands upright, while i =
	// 0 gives x = -27 and a turn of -57. The count must match the length of `colours`.
	return times(7, (i) => place(feather(colours[i]), { x: (i - 3) * 9, y: -108, turn: (i - 3) * 19 }));
}
