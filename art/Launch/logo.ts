/*
 * Stacks a soft glow, three slightly fanned letters and two lanterns into one drawing centred on
 * 0,0.
 */
import { each, halo, linear, outlined, oval, place, text } from "../Kit";
import { lantern } from "../Town/Parts";

/** Draws the game's name in glowing letters between two lanterns. 0,0 is the middle. */
export function logo(): string {
	const letters = [
		{ letter: "灯", x: -168, y: 14, turn: -5 },
		{ letter: "火", x: 0, y: -8, turn: 0 },
		{ letter: "镇", x: 168, y: 14, turn: 5 },
	];
	const light = linear("#fffdf0", "#ffc24a", { middle: "#ffe98a" });
	const name = each(letters, ({ letter, x, y, turn }) =>
		place(text(letter, { y: 62, size: 172, fill: light }), { x, y, turn }),
	);
	const glow = oval(0, 0, [290, 118], halo("#ffcf6a", 0.55));
	const lanterns = each([-264, 264], (x) => place(lantern({}), { x, y: -70, scale: 2.3 }));
	// The red outline surrounds the letters alone. The second outline surrounds letters and
	// lanterns together, and the glow stays outside both calls.
	return glow + outlined(outlined(name, 5, "#d8432e") + lanterns, 4.5);
}
