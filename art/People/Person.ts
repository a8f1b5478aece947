import type { Face } from "./face";
import type { Hair } from "./hair";
import type { Hat } from "./hats";
import type { Weapon } from "./weapons";

/** Appearance of a person. Colours are "#rrggbb". */
export interface Person {
	/** Colour of the robe. `trim` is the colour of its collar, cuffs and hem. */
	robe: string;
	trim: string;
	belt?: string;
	boots?: string;
	skin?: string;
	hair: Hair;
	hairColour: string;
	hat?: Hat;
	hatColour?: string;
	face?: Face;
	eyeColour?: string;
	/** Colour of the beard, which covers the mouth and the chin. */
	beard?: string;
	moustache?: string;
	weapon?: Weapon;
	cape?: string;
	apron?: string;
	armour?: boolean;
}
