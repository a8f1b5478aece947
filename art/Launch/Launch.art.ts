import { type Art, inFolder, PALETTE } from "../Kit";
import { roundButton, SIGNS, wideButton } from "../UI/buttonFaces";
import { ageBadge } from "./ageBadge";
import { evening } from "./evening";
import { barFill, barTrough, noticePaper } from "./frames";
import { logo } from "./logo";

/** All that the launch window shows. It is loaded before anything else, so it stays small. */
export default {
	bundle: "main_resources",
	group: "Launch",
	pictures: inFolder("Images/Launch", {
		background: { size: [900, 1640], origin: [450, 1640], density: 1, draw: evening },
		logo: { size: [600, 300], origin: [300, 150], draw: logo },
		bar: { size: [80, 36], border: [20, 17, 20, 17], draw: barTrough },
		bar_fill: { size: [72, 26], border: [16, 13, 16, 12], draw: barFill },
		button: wideButton(PALETTE.gold, false),
		button_down: wideButton(PALETTE.gold, true),
		age_badge: { size: [92, 118], draw: ageBadge },
		notice: { size: [96, 96], border: [36, 36, 36, 40], draw: noticePaper },
		close: roundButton(PALETTE.red, false, SIGNS.cross),
		close_down: roundButton(PALETTE.red, true, SIGNS.cross),
	}),
} satisfies Art;
