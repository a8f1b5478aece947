/*
 * Supplies the pictures around the cartoon panels as SVG text. The table names a size and a draw
 * function for each picture, and the functions below build the text by joining shapes. Later
 * shapes cover earlier ones, so the order of the parts matters.
 */
import { type Art, area, each, inFolder, linear, PALETTE, place, random, shaded, times } from "../Kit";
import { skyLantern } from "../Launch/skyLantern";
import { box, inset, plainBox, SHADE } from "../UI/box";
import { roundButton, SYMBOLS } from "../UI/buttonFaces";
import { roundGround } from "../UI/Hud.art";

/**
 * Background, paper and buttons of the opening cartoon. They have their own group, so that no pictures of other windows
 * load with them.
 */
export default {
	group: "Book",
	pictures: inFolder("Images/Story", {
		night: { size: [750, 1640], origin: [375, 820], density: 0.8, draw: night },
		leaf: { size: [96, 96], border: [40, 34, 34, 38], draw: paper },
		next: roundButton(PALETTE.wood, SYMBOLS.right),
		round: { size: [72, 76], origin: [36, 34], draw: () => roundGround(32) },
		skip: { size: [44, 36], origin: [22, 18], draw: skip },
	}),
} satisfies Art;

function night(): string {
	const chance = random(21);
	const stars = times(70, () => {
		// Takes three numbers from `chance` for each star, in the order x, y, size. x lies between
		// -370 and 370, y between -810 and 90, which keeps the stars above the ground, and the
		// radius between 1 and 3.
		const [x, y, size] = [(chance() * 2 - 1) * 370, -810 + chance() * 900, 1 + chance() * 2].map((n) => n.toFixed(1));
		return `<circle cx="${x}" cy="${y}" r="${size}" fill="#fff6d8" opacity=".7"/>`;
	});
	const lanterns = each(
		[
			[-290, -640, 0.8],
			[-120, -716, 0.5],
			[120, -628, 0.7],
			[-330, 610, 1],
			[-150, 650, 0.6],
			[318, 640, 0.9],
		],
		([x, y, scale]) => place(skyLantern(), { x, y, scale }),
	);
	// The lanterns come after the ground, so the three lower ones float in front of it.
	return (
		`<rect x="-375" y="-820" width="750" height="1640" fill="${linear("#24245e", "#c0688c", { middle: "#4d3a8c" })}"/>` +
		stars +
		area("M-375 660Q-220 560 -60 640Q120 540 375 650V820H-375Z", linear("#6a4a8e", "#4b3b78")) +
		lanterns
	);
}

function paper(): string {
	// The sheet ends at y 88. Its shadow is the same box moved down to y 7, so it ends at 93 and
	// still fits in the picture's height of 96.
	const sheet = { x: 3, y: 2, width: 90, height: 86, radius: 22 };
	return (
		plainBox({ ...sheet, y: 7 }, SHADE, 0.4) +
		box(sheet, linear("#fff6dd", "#f6d9a2"), { lineWidth: 4 }) +
		box(inset(sheet, 6), "none", { line: "#e0a85e", lineWidth: 2.5, opacity: 0.7 })
	);
}

/** Draws the symbol on the button that skips the cartoon: two arrows to the right. 0,0 is the middle. */
function skip(): string {
	// `x` is near the middle of an arrow, which reaches from x - 7 to x + 9. At -8 and 7 the
	// arrows cover -15 to 1 and 0 to 16, so they just touch.
	const arrow = (x: number) =>
		`<path d="M${x - 7} -11L${x + 9} 0L${x - 7} 11Z" fill="${shaded("#ffb62e", 0.4)}" stroke="#5b3018" stroke-width="3.4" stroke-linejoin="round"/>`;
	return arrow(-8) + arrow(7);
}
