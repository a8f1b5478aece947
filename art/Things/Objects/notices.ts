import { area, dot, icon, line, PALETTE, place, shaded, times } from "../../Kit";
import { heroPerson } from "../../People/heroes";
import type { Person } from "../../People/Person";
import { drawPortrait, HEAD_SIZE } from "../../People/portraits";
import { TOWNSFOLK } from "../../People/townsfolk";

/** Draws the head of a person around 0,0. */
function head(person: Person, scale = 1.3): string {
	const middle = (-HEAD_SIZE / 2) * scale;
	return place(drawPortrait(person), { x: middle, y: middle, scale });
}

/** Draws the heads of three heroes, the symbol of a store with a long queue. */
function crowd(): string {
	return (
		place(head(heroPerson(2), 0.85), { x: 20, y: -18 }) +
		place(head(heroPerson(3), 0.85), { x: -20, y: -18 }) +
		place(head(heroPerson(1), 0.95), { y: 16 })
	);
}

/** Draws three boxes, the symbol of a full market. */
function fullMarket(): string {
	const box = icon("package", { size: 54, outline: 2.6 });
	return place(box, { x: -23, y: 22 }) + place(box, { x: 23, y: 22 }) + place(box, { y: -16 });
}

export function carriage(): string {
	const wheel =
		dot(0, 0, 17, shaded(PALETTE.darkWood, 0.4)) +
		dot(0, 0, 12, "#f3cf8c") +
		times(4, (i) => place(line("M-12 0H12", PALETTE.darkWood, 3.6), { turn: i * 45 })) +
		dot(0, 0, 4.5, PALETTE.gold);
	return (
		area("M-30 -34Q8 -56 46 -34V8H-30Z", shaded("#fff2d6", 0.35)) +
		line("M-12 -42V6M8 -45V6M28 -42V6", "#dcb984", 3) +
		area("M-44 6H50L44 24H-38Z", shaded(PALETTE.wood, 0.45)) +
		line("M-42 12L-52 18", PALETTE.darkWood, 6) +
		place(wheel, { x: -20, y: 28 }) +
		place(wheel, { x: 28, y: 28 })
	);
}

/** Draws a pale figure with a question mark, the symbol of a town with too few heroes. */
function missingHero(): string {
	const figure = "M0 -44Q25 -44 25 -19Q25 -2 14 3Q38 12 40 42H-40Q-38 12 -14 3Q-25 -2 -25 -19Q-25 -44 0 -44Z";
	return (
		area(figure, shaded("#b9c4e6", 0.35)) +
		line("M-10 -22Q-9 -33 1 -33Q12 -32 10 -22Q8 -15 0 -11V-5", "#fff", 6.5) +
		dot(0, 6, 4.2, "#fff")
	);
}

/** Draws a new house with a hammer, the symbol of a finished building. */
function newBuilding(): string {
	return (
		area("M-34 -6H26V42H-34Z", shaded("#fff0cf", 0.35)) +
		area("M-14 14Q-4 6 6 14V42H-14Z", shaded(PALETTE.darkWood, 0.4)) +
		area("M-48 -2Q-26 -10 -18 -38H10Q18 -10 40 -2Q38 6 30 4H-38Q-46 6 -48 -2Z", shaded(PALETTE.red, 0.5)) +
		line("M-20 -38H12", PALETTE.gold, 6) +
		place(icon("hammer", { size: 54, outline: 2.6 }), { x: 26, y: 20 })
	);
}

/**
 * Drawings of the notices, by the number in the path of the picture. This number can differ from the id of the notice.
 */
export const NOTICES: Record<number, () => string> = {
	1: crowd,
	2: fullMarket,
	3: () => head(TOWNSFOLK.trader),
	4: carriage,
	5: missingHero,
	8: () => head(TOWNSFOLK.sponsor),
	9: newBuilding,
};
