import { area, darker, dot, glyph, icon, lighter, PALETTE, place, radial, shaded } from "../../Kit";
import { heroPerson } from "../../People/heroes";
import type { Person } from "../../People/Person";
import { drawPortrait, HEAD_SIZE } from "../../People/portraits";
import { TOWNSFOLK } from "../../People/townsfolk";
import { workerPerson } from "../../People/workers";
import { carriage } from "./notices";

const symbol = (name: string) => () => icon(name, { size: 52, outline: 1.8 });
const head = (person: () => Person) => () =>
	place(drawPortrait(person()), { x: -HEAD_SIZE * 0.36, y: -HEAD_SIZE * 0.38, scale: 0.72 });

/** Symbols on the badges, by task type (`EnumTaskType`). */
const SYMBOLS: Record<number, () => string> = {
	1: symbol("hammer"),
	2: head(() => heroPerson(7)),
	3: symbol("coin"),
	4: symbol("crossed-swords"),
	5: head(() => TOWNSFOLK.trader),
	6: () => place(carriage(), { scale: 0.46 }),
	7: symbol("shopping-bags"),
	8: symbol("old-key"),
	9: symbol("gear"),
	11: symbol("bell"),
	14: head(() => heroPerson(3)),
	15: symbol("package"),
	18: head(() => workerPerson(2)),
	19: symbol("dragon-face"),
	20: () => glyph("egg", { size: 52, colour: "#7fc46a", outline: 1.8 }),
	23: symbol("trophy"),
	25: symbol("money-bag"),
};

/** Task types that use the symbol of another task type. The value is the other task type. */
const SAME_AS: Record<number, number> = { 10: 9, 12: 11, 13: 11, 16: 18, 17: 18, 21: 20, 22: 19, 24: 9 };

/**
 * Draws a golden badge with the symbol of a task type. The badge is about 100 units high, and 0,0 is near its middle.
 */
export function badge(taskType: number): string {
	const blue = "#5f8fe0";
	const ribbons = area("M-26 24L-34 52L-21 46L-12 54L-4 30ZM26 24L34 52L21 46L12 54L4 30Z", shaded(PALETTE.red, 0.4));
	const disc = dot(0, -4, 42, shaded(PALETTE.gold, 0.5)) + dot(0, -4, 33.5, darker(PALETTE.gold, 0.3));
	const field = dot(0, -4, 31, radial(lighter(blue, 0.85), lighter(blue, 0.25), { x: 0.5, y: 0.4 }));
	return ribbons + disc + field + place(SYMBOLS[SAME_AS[taskType] ?? taskType](), { y: -4 });
}
