import { area, dot, each, glyph, icon, line, PALETTE, place, shaded } from "../../Kit";
import { star } from "./tokens";

/** Parts of a skill's icon: a large object and, for some skills, a small mark at the lower right. */
interface Skill {
	thing: () => string;
	mark?: () => string;
}

/** Draws a green mark with an arrow that points up. */
const more = () => dot(0, 0, 19, shaded(PALETTE.green, 0.5)) + line("M0 9V-8M-8 0L0 -9L8 0", "#fff", 5.5);

/** Draws the mark of skills that save time. */
const faster = () => dot(0, 0, 19, shaded(PALETTE.blue, 0.5)) + line("M-9 -8L-1 0L-9 8M2 -8L10 0L2 8", "#fff", 5);

const gold = () => icon("coin", { size: 42, outline: 0 });
const fame = () => place(star(), { scale: 0.42 });

const thing = (name: string) => () => icon(name, { size: 92, outline: 0 });

/** Icons of the skills, by the type of the skill. The first entry is type 1. */
export const SKILLS: readonly Skill[] = [
	{ thing: thing("hammer-and-pick") },
	{ thing: thing("hourglass-done"), mark: faster },
	{ thing: thing("package"), mark: more },
	{ thing: thing("coin"), mark: more },
	{ thing: thing("shopping-bags"), mark: faster },
	{ thing: () => glyph("egg", { size: 92, colour: "#7fc46a", outline: 0 }) },
	{ thing: () => glyph("horns", { size: 96, colour: "#c9b8a0", outline: 0 }), mark: gold },
	{ thing: () => glyph("horns", { size: 96, colour: "#c9b8a0", outline: 0 }), mark: fame },
	{ thing: fastBoot },
	{ thing: thing("gear"), mark: () => dot(0, 0, 19, shaded(PALETTE.green, 0.5)) + area("M-6 -10L11 0L-6 10Z", "#fff") },
	{ thing: thing("horse"), mark: faster },
	{ thing: thing("abacus"), mark: gold },
];

export function drawSkill({ thing, mark }: Skill): string {
	return thing() + (mark ? place(mark(), { x: 29, y: 29 }) : "");
}

function fastBoot(): string {
	const wind = each([-18, 0, 18], (y) => line(`M44 ${y + 4}h${16 - Math.abs(y) / 3}`, "#bfe6ff", 6));
	return place(icon("hiking-boot", { size: 84, outline: 0 }), { x: -8, mirrored: true }) + place(wind, { x: -8 });
}
