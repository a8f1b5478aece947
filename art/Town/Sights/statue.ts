import { PALETTE, place } from "../../Kit";
import { heroStatue } from "../../Things/Objects/heroStatue";
import { standing } from "../Parts";

/** The town's golden hero with a raised sword, the same that the statue's window shows. */
export function statue(): string {
	return standing(116, place(heroStatue(PALETTE.gold), { y: -26, scale: 1.15 }));
}
