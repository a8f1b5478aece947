/*
 * Lists the launch window's pictures and its animation clip under their asset paths; `inFolder`
 * turns `hero_1` into "Images/Launch/hero_1". The pictures hold functions, so no drawing in this
 * list is made until `draw` is called, whereas the clip is built as soon as the module loads.
 */
import { type Art, inFolder, PALETTE, type Picture, place, shadow } from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { heroPerson } from "../People/heroes";
import type { Pose } from "../People/Pose";
import { roundButton, SYMBOLS, wideButton } from "../UI/buttonFaces";
import { smallWindow } from "../UI/smallWindow";
import { ageBadge } from "./ageBadge";
import { evening } from "./evening";
import { eveningClip } from "./eveningClip";
import { barFill, barTrough } from "./frames";
import { logo } from "./logo";
import { skyLantern } from "./skyLantern";

/** Pictures and animation of the launch window. They load before all other pictures, so this group must stay small. */
export default {
	bundle: "main_resources",
	group: "Launch",
	pictures: inFolder("Images/Launch", {
		background: { size: [1010, 1640], origin: [505, 1640], density: 1, draw: evening },
		sky_lantern: { size: [150, 160], origin: [75, 80], density: 1, draw: skyLantern },
		hero_1: waitingHero(1, { nearArm: 118, weapon: -104, farArm: -18 }),
		hero_2: waitingHero(2),
		hero_3: waitingHero(3),
		logo: { size: [600, 300], origin: [300, 150], draw: logo },
		bar: { size: [80, 36], border: [20, 17, 20, 17], draw: barTrough },
		bar_fill: { size: [72, 26], border: [16, 13, 16, 12], draw: barFill },
		button: wideButton(PALETTE.gold),
		age_badge: { size: [92, 118], draw: ageBadge },
		notice: { size: [96, 96], border: [36, 36, 36, 40], draw: smallWindow },
		close: roundButton(PALETTE.red, SYMBOLS.cross),
	}),
	clips: { "Games/Launch/evening": eveningClip() },
} satisfies Art;

/** Returns the picture of a hero who waits at the town gate. */
function waitingHero(hero: number, pose: Pose = {}): Picture {
	// The shadow comes first, so that the hero stands on it. It is outside `place` and keeps its
	// size when the hero grows by 1.3 around the point 0,0.
	const draw = () => shadow({ rx: 42, ry: 9 }) + place(drawPerson(heroPerson(hero), { pose }), { scale: 1.3 });
	// The origin is centred and leaves 20 units below the ground point, enough for the shadow's
	// lower 9.
	return { size: [190, 200], origin: [95, 180], density: 1.25, draw };
}
