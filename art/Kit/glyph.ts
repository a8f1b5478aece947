import { claw, dragonScales, egg, fangs, horns, turtleShell } from "./Glyphs/beasts";
import { chest } from "./Glyphs/chest";
import { breastplate, halberd, helmet, horseshoe, saddle } from "./Glyphs/gear";
import { fireGem, pearl } from "./Glyphs/gems";
import { outlined, place } from "./shapes";

/** Figures that the icon set lacks, each drawn about 0,0 in a box of 100. */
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
	/** The glyph's middle. */
	x?: number;
	y?: number;
	/** Width and height. */
	size: number;
	colour: string;
	/** The outline's width; 0 leaves it away. */
	outline?: number;
}

/** A small object in any colour: a steel or a golden halberd, a green or a red egg. */
export function glyph(name: GlyphName, { x = 0, y = 0, size, colour, outline = 1.4 }: GlyphStyle): string {
	const body = place(GLYPHS[name](colour), { x, y, scale: size / 112 });
	return outline ? outlined(body, outline) : body;
}
