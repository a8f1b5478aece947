import { PALETTE, place } from "../../Kit";
import { heroStatue } from "../../Things/Objects/heroStatue";
import { building } from "../Parts";

/** Draws the golden hero statue. 0,0 is the middle of its shadow. */
export function statue(): string {
	return building(116, place(heroStatue(PALETTE.gold), { y: -26, scale: 1.15 }));
}
