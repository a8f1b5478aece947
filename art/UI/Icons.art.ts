/*
 * Builds the icon pictures from three sources: shared symbols that `FROM_SET` looks up by name, a
 * single-colour glyph, and figures from `./figures`. The shared symbols pass through one loop, so
 * a new line in `FROM_SET` is enough to add a picture.
 */
import { type Art, glyph, icon, inFolder, outlined, PALETTE, type Picture } from "../Kit";
import { footprints, musicNote, workers } from "./figures";

/** Icons from `art/Icons`, by their meaning in the game. */
const FROM_SET = {
	activity: "spiral-calendar",
	arena: "crossed-swords",
	coin: "coin",
	delete: "wastebasket",
	detail: "magnifying-glass-tilted-left",
	diamond: "gem-stone",
	health: "heart-suit",
	language: "globe-with-meridians",
	money: "money-bag",
	phone: "telephone-receiver",
	setting: "gear",
	shop: "shopping-bags",
	sound: "speaker-high-volume",
};

/** Icons for buttons, tabs and rows. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Icon", {
		...Object.fromEntries(
			Object.entries(FROM_SET).map(([name, thing]) => [name, picture(() => icon(thing, { size: 70 }))]),
		),
		coin_on_gold: picture(() => outlined(icon("coin", { size: 64, outline: 0 }), 3, "#8f3a0c")),
		chest: picture(() => glyph("chest", { size: 74, colour: PALETTE.orange })),
		customer: picture(() => outlined(footprints(), 1.5)),
		music: picture(() => outlined(musicNote(), 1.5)),
		worker: picture(() => outlined(workers(), 1.5)),
	}),
} satisfies Art;

/**
 * Puts a drawing on a 72 by 72 canvas with 0,0 in the middle, so `draw` must centre its figure
 * there. An icon of size 70 leaves a margin of 1 on each side.
 */
function picture(draw: () => string): Picture {
	return { size: [72, 72], origin: [36, 36], draw };
}
