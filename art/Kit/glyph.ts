import { claw, dragonScales, egg, fangs, horns, turtleShell } from "./Glyphs/beasts";
import { chest } from "./Glyphs/chest";
import { breastplate, halberd, helmet, horseshoe, saddle } from "./Glyphs/gear";
import { fireGem, pearl } from "./Glyphs/gems";
import { outlined, place } from "./shapes";

/** Objects that have no icon in `art/Icons`. Each drawing is about 100 units large, around 0,0. */
const GLYPHS = {
	chest,
	halberd,
	saddle,
	horseshoe,
	breastplate,
	helmet,
	"dragon-scales": dragonScales,
	horns,
	"turtle-shell": turtleShell,
	fangs,
	claw,
	egg,
	pearl,
	"fire-gem": fireGem,
};

export type GlyphName = keyof typeof GLYPHS;

interface GlyphStyle {
	/** Horizontal position of the object's middle. */
	x?: number;
	y?: number;
	/** Width and height of the object, including some room for its outline. */
	size: number;
	colour: string;
	/** Width of the outline. 0 draws no outline. */
	outline?: number;
}

/** Draws a small object in any colour, for example a halberd in steel or gold. */
export function glyph(name: GlyphName, { x = 0, y = 0, size, colour, outline = 1.4 }: GlyphStyle): string {
	const body = place(GLYPHS[name](colour), { x, y, scale: size / 112 });
	return outline ? outlined(body, outline) : body;
}
