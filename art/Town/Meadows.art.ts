import {
	type Art,
	area,
	clipped,
	dark,
	inFolder,
	linear,
	lite,
	mix,
	PALETTE,
	type Picture,
	place,
	shadow,
} from "../Kit";
import { blossomTree, flowerBush, leafTree, pine } from "./Scenery";
import { cloud } from "./Scenery/clouds";
import { CAVES } from "./Sights/caves";

const [WIDTH, HEIGHT] = [620, 250];

/** A piece of land to show a building on: by day, or in the light of one of the caves. */
export default {
	group: "Meadows",
	pictures: inFolder("Images/Map/Meadow", {
		normal: meadow("#7cc8f4", PALETTE.green),
		plg1: meadow(CAVES.dragon.colour, "#3f9e8c"),
		xwt1: meadow("#8fd0b8", CAVES.turtle.colour),
		lys1: meadow(CAVES.flame.colour, "#b9683f"),
		zqt1: meadow(CAVES.bird.colour, "#9a6bb0"),
	}),
} satisfies Art;

function meadow(sky: string, grass: string): Picture {
	return {
		size: [WIDTH, HEIGHT],
		draw: () => clipped(land(sky, grass), `<rect x="1" y="1" width="${WIDTH - 2}" height="${HEIGHT - 2}" rx="19"/>`),
	};
}

function land(sky: string, grass: string): string {
	const farHills = mix(grass, sky, 0.55);
	return (
		`<rect width="${WIDTH}" height="${HEIGHT}" fill="${linear(lite(sky, 0.12), lite(sky, 0.75))}"/>` +
		place(cloud(), { x: 96, y: 44, scale: 0.62 }) +
		place(cloud(), { x: 520, y: 62, scale: 0.78 }) +
		area("M0 150Q90 90 190 140Q300 78 420 138Q520 96 620 146V250H0Z", linear(lite(farHills, 0.35), farHills)) +
		area("M0 190Q160 150 330 176Q480 196 620 168V250H0Z", linear(lite(grass, 0.45), dark(grass, 0.12))) +
		standing(pine(), 66, 192, 0.66) +
		standing(leafTree(), 118, 206, 0.74) +
		standing(blossomTree(), 520, 200, 0.78) +
		standing(pine(), 572, 208, 0.7) +
		standing(flowerBush(), 452, 226, 0.8) +
		standing(flowerBush(), 30, 230, 0.7)
	);
}

const standing = (thing: string, x: number, y: number, scale: number) =>
	place(shadow({ rx: 34, ry: 8 }) + thing, { x, y, scale });
