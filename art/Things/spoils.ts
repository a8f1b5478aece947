import { batWing, crabClaw, crystals, feather, peacockFeather } from "./Objects/trophies";
import { itemDrawing, itemGlyph, itemIcon, type Thing } from "./Thing";

/** Spoils that monsters drop, in the order of their item ids. The first id is 1001. */
export const SPOILS: readonly Thing[] = [
	itemGlyph("dragon-scales", "#39b5a0"),
	itemIcon("droplet"),
	itemDrawing(() => crabClaw("#f0764a")),
	itemGlyph("pearl", "#d9a8e8"),
	itemGlyph("turtle-shell", "#7fb04e"),
	itemIcon("spiral-shell"),
	itemDrawing(() => crystals("#a07ae0")),
	itemGlyph("fangs", "#f2e2c0"),
	itemIcon("fire"),
	itemGlyph("fire-gem", "#f0603c"),
	itemDrawing(() => batWing("#9a5fc0")),
	itemGlyph("horns", "#f0b23a"),
	itemDrawing(() => feather("#e8483c")),
	itemGlyph("egg", "#ee5f6c"),
	itemDrawing(peacockFeather),
	itemGlyph("claw", "#f08a3c"),
];
