/*
 * Draws a house and a carriage from shared building parts and a few hand-made shapes. The middle
 * of the house is at x -14 instead of 0, which leaves room for the carriage at x 72. The wall,
 * door, steps, roof and sign repeat this -14, so they must move together.
 */
import { area, darker, dot, icon, lighter, line, PALETTE, place, shaded, times } from "../../Kit";
import { banner, building, door, iconSign, latticeWindow, roof, steps, wall } from "../Parts";

/** Draws the post station, with a carriage beside the house. 0,0 is the middle of the shadow. */
export function post(): string {
	return building(
		220,
		wall({ x: -14, y: -70, width: 136, height: 70, colour: "#e8f1fb" }),
		latticeWindow({ x: -56, y: -30 }) + latticeWindow({ x: 32, y: -30 }),
		door({ x: -14, width: 36, colour: "#5b86c9" }) + steps({ x: -14 }),
		roof({ x: -14, y: -132, ridge: 78, width: 184, height: 64, colour: PALETTE.blue, rows: 10 }),
		iconSign("scroll", { x: -14, y: -83, radius: 19 }),
		banner({ x: -106, y: -92, colour: PALETTE.blue, word: "驿" }),
		carriage({ x: 72, y: 6 }),
	);
}

function carriage({ x = 0, y = 0 }): string {
	const canopy =
		area("M-32 -34Q-32 -66 0 -66Q32 -66 32 -34Z", shaded("#fff0d2")) + line("M-14 -64V-35M14 -64V-35", "#d9b98a", 2);
	const box = `<rect x="-35" y="-36" width="70" height="24" rx="4" fill="${shaded(PALETTE.wood)}"/>`;
	const parcel = icon("wrapped-gift", { y: -42, size: 24, outline: 0 });
	// The box comes after the parcel and hides its lower part, so the parcel seems to lie inside.
	// The wheels come last, in front of the box.
	return place(canopy + parcel + box + line("M-33 -30h66", lighter(PALETTE.wood, 0.5), 2) + wheel(-20) + wheel(20), {
		x,
		y,
	});
}

function wheel(x: number): string {
	// Each line crosses the whole wheel, so four lines at 0, 45, 90 and 135 degrees give eight
	// spokes.
	const spokes = times(4, (spoke) => place(line("M-10 0H10", PALETTE.wood, 2.6), { turn: spoke * 45 }));
	const rim = `<circle r="11.5" fill="${lighter(PALETTE.wood, 0.6)}" stroke="${darker(PALETTE.wood, 0.5)}" stroke-width="4"/>`;
	return place(rim + spokes + dot(0, 0, 3.4, PALETTE.gold), { x, y: -11 });
}
