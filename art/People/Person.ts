import type { Face } from "./face";
import type { Hair } from "./hair";
import type { Hat } from "./hats";
import type { Weapon } from "./weapons";

/** All that tells one person from another. Colours are "#rrggbb". */
export interface Person {
	/** The robe, and its collar, cuffs and hem. */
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
	/** Covers mouth and chin; a colour. */
	beard?: string;
	moustache?: string;
	weapon?: Weapon;
	cape?: string;
	apron?: string;
	armour?: boolean;
}
