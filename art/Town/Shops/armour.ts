/*
 * Draws the armour shop, with a banner on the left and a suit of armour on a stand on the right.
 */
import { glyph, icon, line, PALETTE } from "../../Kit";
import { banner, building, door, iconSign, latticeWindow, pillar, roof, steps, wall } from "../Parts";

/** Draws the armour shop. 0,0 is the middle of the front step. */
export function armour(): string {
	return building(
		212,
		wall({ y: -72, width: 144, height: 72, colour: "#dfe6ee", posts: PALETTE.navy }),
		latticeWindow({ x: -46, y: -30, width: 28 }),
		latticeWindow({ x: 46, y: -30, width: 28 }),
		door({ width: 38, height: 46, colour: "#8b6bb0" }),
		steps({}),
		roof({ y: -136, ridge: 84, width: 192, height: 66, colour: PALETTE.teal, rows: 10 }),
		iconSign("shield", { y: -84, radius: 20 }),
		suitOfArmour({ x: 78 }),
		banner({ x: -96, y: -92, colour: PALETTE.teal, word: "甲" }),
	);
}

/**
 * Parts are placed relative to `x`, so the stand moves as a whole. The pole and its foot come
 * first, and the armour hangs in front of them. The argument must be an object; `{}` puts the
 * stand at x = 0.
 */
function suitOfArmour({ x = 0 }): string {
	return (
		pillar({ x, y: 8, height: 34, width: 6, colour: PALETTE.darkWood }) +
		line(`M${x - 12} 8h24`, PALETTE.darkWood, 5) +
		glyph("breastplate", { x, y: -24, size: 42, colour: "#e8a23c", outline: 0 }) +
		glyph("helmet", { x, y: -49, size: 34, colour: "#9fb2cc", outline: 0 }) +
		icon("crossed-swords", { x: x + 1, y: 1, size: 22, outline: 0 })
	);
}
