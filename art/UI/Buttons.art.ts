import { type Art, inFolder, PALETTE } from "../Kit";
import { roundButton, SYMBOLS, wideButton } from "./buttonFaces";

const { green, gold, blue, purple, red, wood } = PALETTE;

/** Pictures of buttons. The text of a button must be 3 units above the middle, because the lower edge is thick. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Button", {
		green: wideButton(green),
		gold: wideButton(gold),
		blue: wideButton(blue),
		purple: wideButton(purple),
		wood: wideButton(wood),
		round_green: roundButton(green),
		round_gold: roundButton(gold),
		round_wood: roundButton(wood),
		close: roundButton(red, SYMBOLS.cross),
		add: roundButton(green, SYMBOLS.plus),
		add_ad: roundButton(purple, SYMBOLS.plus),
		info: roundButton(blue, SYMBOLS.info),
	}),
} satisfies Art;
