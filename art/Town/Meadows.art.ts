/*
 * Paints each landscape in layers: sky, far hills, near meadow, then the things from the given
 * function. `meadow` wraps these layers in a picture and cuts them to a rounded frame, while
 * `land` supplies the background from just two colours.
 */
import { type Art, area, clipped, darker, inFolder, lighter, linear, mix, PALETTE, type Picture } from "../Kit";
import { beach, embers, forest, garden, nests } from "./meadowThings";
import { CAVES } from "./Sights/caves";

const [WIDTH, HEIGHT] = [620, 250];

/**
 * Landscapes for the window that unlocks a building. Each cave has its own landscape. All other buildings use `normal`.
 */
export default {
	group: "Meadows",
	pictures: inFolder("Images/Map/Meadow", {
		normal: meadow("#7cc8f4", PALETTE.green, garden),
		plg1: meadow(CAVES.dragon.colour, "#3f9e8c", beach),
		xwt1: meadow("#8fd0b8", CAVES.turtle.colour, forest),
		lys1: meadow(CAVES.flame.colour, "#b9683f", embers),
		zqt1: meadow(CAVES.bird.colour, "#9a6bb0", nests),
	}),
} satisfies Art;

function meadow(sky: string, grass: string, things: () => string): Picture {
	return {
		size: [WIDTH, HEIGHT],
		// The clip shape is 1 unit smaller on each side, 618 by 248, and cuts off whatever
		// `things` draws beyond it.
		draw: () =>
			clipped(land(sky, grass) + things(), `<rect x="1" y="1" width="${WIDTH - 2}" height="${HEIGHT - 2}" rx="19"/>`),
	};
}

function land(sky: string, grass: string): string {
	// Blending the grass with the sky makes the hills look distant.
	const farHills = mix(grass, sky, 0.55);
	// The hill paths contain 620 and 250 as plain numbers. A change of `WIDTH` or `HEIGHT` must be
	// repeated there, otherwise the hills no longer fit the sky.
	return (
		`<rect width="${WIDTH}" height="${HEIGHT}" fill="${linear(lighter(sky, 0.12), lighter(sky, 0.75))}"/>` +
		area("M0 150Q90 90 190 140Q300 78 420 138Q520 96 620 146V250H0Z", linear(lighter(farHills, 0.35), farHills)) +
		area("M0 190Q160 150 330 176Q480 196 620 168V250H0Z", linear(lighter(grass, 0.45), darker(grass, 0.12)))
	);
}
