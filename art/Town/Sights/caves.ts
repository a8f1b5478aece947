/*
 * Keeps the looks of four caves in one table and offers a drawing function for each of them. The
 * signs and decorations in the table are functions, so building the table draws nothing. `cave`
 * receives an entry only when one of the exported functions is called.
 */
import { clipped, glyph, icon, PALETTE, place } from "../../Kit";
import { drawSparrow } from "../../Monsters/Kinds/sparrow";
import { type CavePlan, cave } from "./cave";
import { crater, dragonHorns, featherFan, lava, pineTops, pool } from "./caveCrests";

const picture = (name: string) => () => icon(name, { size: 36, outline: 1.2 });

/** Draws the head of a red bird for the round sign. */
function birdHead(): string {
	const bird = drawSparrow({ colour: "#f5484f", quality: 1, isAttacking: false });
	// The circle cuts the bird after it was moved and shrunk, so the radius of 19 counts in units
	// of the sign, not of the bird.
	return clipped(place(bird, { x: 2, y: 30, scale: 0.54 }), '<circle r="19"/>');
}

/** Colours, signs and decorations of the four caves. */
export const CAVES = {
	dragon: { colour: PALETTE.teal, sign: picture("dragon-face"), behind: dragonHorns },
	turtle: {
		colour: "#7a9b3c",
		rock: "#d0b285",
		sign: () => glyph("turtle-shell", { size: 36, colour: "#6f9c4a", outline: 1 }),
		behind: pineTops,
		inFront: pool,
	},
	flame: { colour: "#ff7a45", sign: picture("fire"), behind: crater, inFront: lava },
	bird: { colour: "#e8578f", sign: birdHead, behind: featherFan },
} satisfies Record<string, CavePlan>;

export const dragon_cave = () => cave(CAVES.dragon);
export const turtle_cave = () => cave(CAVES.turtle);
export const flame_cave = () => cave(CAVES.flame);
export const bird_cave = () => cave(CAVES.bird);
