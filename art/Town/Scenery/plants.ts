/*
 * Draws low plants and a rock; the three bushes share one shape and differ in their two colours.
 */
import { area, dot, each, icon, line, outlined, place, shaded, shadedRound, shadow } from "../../Kit";

const BUSH = "M-28 2Q-32 -18 -14 -20Q-4 -32 10 -22Q28 -22 26 2Z";

function bush(colour: string, berries: string): string {
	const spots = each(
		[
			[-12, -9],
			[1, -16],
			[12, -8],
		],
		([x, y]) => dot(x, y, 3.8, shadedRound(berries)),
	);
	return shadow({ rx: 26, ry: 7 }) + outlined(area(BUSH, shaded(colour, 0.4)) + spots, 1.8);
}

export const berryBush = () => bush("#6cc04c", "#ff6a5a");
export const roseBush = () => bush("#5fae58", "#ff9ec0");
export const flowerBush = () => bush("#8bcf5a", "#fff2a0");

export function reeds(): string {
	const blades = line("M-12 0Q-14 -18 -20 -28M-4 0Q-4 -24 -8 -38M4 0Q5 -22 10 -34M12 0Q14 -14 20 -24", "#5fa843", 4);
	// Each tip starts 2 units below the end of its blade, for example -36 against -38, so no gap
	// shows between them.
	const tips = line("M-8 -36V-48M10 -32V-44", "#a8652c", 6);
	return outlined(blades + tips, 1.6);
}

export const lotus = () => {
	// The large arc stops short of a full ellipse, and closing the path through 0,0 leaves a
	// wedge-shaped notch in the leaf.
	const pad = area("M0 0l22 -5a23 12 0 1 1 -10 -8Z", shaded("#5dbb57"));
	return pad + place(icon("lotus", { size: 36 }), { x: -4, y: -12 });
};

export function rock(): string {
	const stone = area("M-24 2Q-30 -14 -16 -20Q-8 -32 6 -26Q24 -24 25 2Z", shaded("#b7b2c6", 0.35));
	return shadow({ rx: 28, ry: 7 }) + outlined(stone + line("M-14 -14q6 -8 14 -6", "#fff", 3, 0.5), 1.8);
}
