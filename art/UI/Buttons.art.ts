import { type Art, inFolder, PALETTE, type Picture } from "../Kit";
import { roundButton, SYMBOLS, wideButton } from "./buttonFaces";

const { green, gold, blue, purple, red, orange, wood } = PALETTE;

/**
 * Pictures of buttons. The name of a pressed button's picture ends with "_down". The text of a button must be 3 units
 * above the middle, because the lower edge of the button is thick.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Button", [
		...Object.entries({ green, gold, blue, purple, red, orange, wood }).flatMap(([name, colour]) => [
			...normalAndPressed(name, (down) => wideButton(colour, down)),
			...normalAndPressed(`round_${name}`, (down) => roundButton(colour, down)),
		]),
		...normalAndPressed("close", (down) => roundButton(red, down, SYMBOLS.cross)),
		...normalAndPressed("add", (down) => roundButton(green, down, SYMBOLS.plus)),
		...normalAndPressed("add_ad", (down) => roundButton(purple, down, SYMBOLS.plus)),
		...normalAndPressed("reduce", (down) => roundButton(orange, down, SYMBOLS.minus)),
		...normalAndPressed("info", (down) => roundButton(blue, down, SYMBOLS.info)),
		...normalAndPressed("left", (down) => roundButton(wood, down, SYMBOLS.left)),
		...normalAndPressed("right", (down) => roundButton(wood, down, SYMBOLS.right)),
	]),
} satisfies Art;

function normalAndPressed(name: string, picture: (down: boolean) => Picture): [string, Picture][] {
	return [
		[name, picture(false)],
		[`${name}_down`, picture(true)],
	];
}
