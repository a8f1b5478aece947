/*
 * Composes wide scenes and a star from parts that are shared with the rest of the art. A function
 * returns one string of SVG, in which later pieces are painted over earlier ones, so the order of
 * the sums runs from the background to the front. The default export refers to functions that
 * stand below it. That works because function declarations are hoisted, while a `const` arrow
 * function there would fail when the module loads.
 */
import { type Art, area, halo, inFolder, line, linear, outlined, oval, PALETTE, place, shaded, times } from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { TOWNSFOLK } from "../People/townsfolk";
import { workerPerson } from "../People/workers";
import { lampLight, landscape, NIGHT, stars, tint } from "../Story/Panel";
import { heroStatue } from "../Things/Objects/heroStatue";
import { buildingSite } from "../Town/Locked/buildingSite";
import { bamboo, blossomTree, cat, lanternPost, pine } from "../Town/Scenery";
import { coinHeap, moon, morning, road, scenePicture } from "./scene";

const SIZE = { width: 600, height: 236 };

/** Backgrounds for windows that offer something for an ad, and the red star behind short texts. */
export default {
	group: "AdScenes",
	pictures: inFolder("Images/Scene", {
		stage: scenePicture({ ...SIZE, scene: stage }),
		site: scenePicture({ ...SIZE, scene: site }),
		shrine: scenePicture({ ...SIZE, scene: shrine }),
		luck: { size: [180, 132], origin: [90, 66], draw: luck },
	}),
} satisfies Art;

/** Draws the stage of a theatre with its curtains open. */
function stage(): string {
	const wall = `<rect x="-320" y="-220" width="640" height="300" fill="${linear("#7a3a52", "#c4604a")}"/>`;
	const light = oval(0, -78, [250, 170], halo("#fff0a8", 1));
	// The gaps between the boards spread from 210 at the back to 250 at the front, which gives the
	// floor depth.
	const boards =
		`<rect x="-320" y="-8" width="640" height="70" fill="${linear("#e0a25c", "#a9662f")}"/>` +
		line("M-320 -8H320", "#ffe2a8", 4, 0.7) +
		line("M-210 -6L-250 50M-110 -6L-130 50M0 -6V50M110 -6L130 50M210 -6L250 50", "#8a5227", 2.5, 0.5);
	// One string serves for both sides: `mirrored` flips it around x 0, so the edge at -306 also
	// appears at 306.
	const curtain = halfCurtain();
	return (
		wall +
		light +
		boards +
		place(coinHeap(16, { width: 130, height: 26 }), { x: -150, y: 20 }) +
		place(coinHeap(16, { width: 130, height: 26 }), { x: 150, y: 20 }) +
		curtain +
		place(curtain, { mirrored: true }) +
		curtainTop()
	);
}

/** Draws the left half of the curtain, tied back with a golden cord. */
function halfCurtain(): string {
	const cloth = area("M-306 -200H-196Q-206 -110 -262 -66Q-236 -30 -232 8H-306Z", shaded(PALETTE.red, 0.4));
	const folds = line(
		"M-284 -196Q-280 -110 -292 -70M-256 -196Q-250 -120 -276 -72M-226 -196Q-224 -130 -266 -74",
		"#a82f2a",
		4,
		0.5,
	);
	// The folds are drawn in two parts, ending near -72 and starting again at -56. The cord lies
	// between them, where the cloth is narrowest.
	const lower = line("M-284 -56Q-272 -20 -276 6M-266 -56Q-252 -20 -254 6", "#a82f2a", 4, 0.5);
	return cloth + folds + lower + line("M-304 -72Q-280 -60 -256 -68", PALETTE.gold, 8);
}

function curtainTop(): string {
	// Nine pieces of 68 units fill the width exactly, from -306 to -306 + 9 * 68 = 306. With an
	// odd number of pieces, both ends are red.
	const scallops = times(9, (i) => {
		const x = -306 + i * 68;
		return area(`M${x} -196H${x + 68}V-168Q${x + 34} -140 ${x} -168Z`, shaded(i % 2 ? "#ffd27a" : PALETTE.red, 0.3));
	});
	return scallops + line("M-306 -194H306", PALETTE.gold, 6);
}

/** Draws two workers with hammers at a building site. */
function site(): string {
	// The hammer and the face come after the spread to replace the worker's own. People look to
	// the left, so the builder with a negative `x` is mirrored and both face the site.
	const builder = (id: number, x: number, turn: number) =>
		place(
			drawPerson({ ...workerPerson(id), weapon: "hammer", face: "happy" }, { pose: { nearArm: turn, weapon: -74 } }),
			{
				x,
				y: 26,
				scale: 1.06,
				mirrored: x < 0,
			},
		);
	// The sparks have fixed positions that aren't calculated from the poses. If a builder moves or
	// lifts an arm differently, adjust them by hand.
	return (
		morning() +
		place(pine(), { x: -258, y: -26, scale: 1.2 }) +
		place(blossomTree(), { x: 256, y: -24, scale: 1.1 }) +
		road(560, 62) +
		place(buildingSite(), { x: 0, y: -2, scale: 1.22 }) +
		builder(4, -178, 60) +
		builder(9, 178, 100) +
		hammerSparks(-106, -58) +
		hammerSparks(112, -66) +
		place(cat(), { x: 252, y: 30, scale: 0.8 })
	);
}

/** Draws the sparks of a hammer that hits at `x` and `y`. */
function hammerSparks(x: number, y: number): string {
	const rays = line("M0 -12V-22M10 -8L18 -16M-10 -8L-18 -16M13 2H23M-13 2H-23", "#ffd24d", 5);
	return place(rays, { x, y });
}

/** Draws the player, who bows to a hero's statue in the moonlight. */
function shrine(): string {
	const smoke = line("M-46 -22q-12 -16 0 -30t-2 -30M-34 -22q10 -16 0 -28t6 -26", "#fff6e0", 4, 0.5);
	const incense = line("M-46 4V-20M-40 4V-22M-34 4V-20", "#c8402f", 3.4);
	// Burner, incense and smoke share coordinates around x -40. Moving them by 128 puts the burner
	// at x 88, between the player and the statue.
	const burner = area("M-60 0H-20L-26 22H-54Z", shaded(PALETTE.gold, 0.4)) + line("M-62 0H-18", "#a8641c", 5);
	// A negative `all` leans the body to the left. The player is mirrored below, so he bows to the
	// right, towards the statue.
	const bowing = { all: -16, nearArm: 96, farArm: 84 };
	// `tint` comes after the trees and before the lamp, statue and player. It darkens just the
	// background, so the foreground keeps its full colours.
	return (
		landscape(NIGHT, ["#5c7f8a", "#3d5f74"]) +
		stars(4) +
		moon(0, -98, 74) +
		place(pine(), { x: -268, y: -24, scale: 1.15 }) +
		place(bamboo(), { x: 268, y: -16, scale: 1.3 }) +
		tint("#2a2a6c", 0.12) +
		place(lanternPost(), { x: -250, y: 16, scale: 1.35 }) +
		lampLight(170, -50, 110) +
		place(heroStatue("#b6bccf"), { x: 176, y: 4, scale: 1.08 }) +
		place(burner + incense + smoke, { x: 128, y: 14 }) +
		place(drawPerson({ ...TOWNSFOLK.player, face: "happy" }, { pose: bowing }), {
			x: -168,
			y: 26,
			scale: 1.05,
			mirrored: true,
		})
	);
}

/** Draws the red star behind a short text. 0,0 is the middle. */
function luck(): string {
	// Outer and inner points alternate, which gives 14 tips. Point 0 is at 0.0,-60.0 and point 1
	// at 15.0,-46.8. The space at the start of each pair separates it from the one before. The
	// tips stay 6 units inside the picture of 180 by 132, which leaves room for the outline.
	const points = times(28, (i) => {
		const radius = i % 2 ? 0.8 : 1;
		const angle = (i * Math.PI) / 14;
		return ` ${(Math.sin(angle) * 84 * radius).toFixed(1)},${(-Math.cos(angle) * 60 * radius).toFixed(1)}`;
	});
	const star = (paint: string, scale: number) => place(`<polygon points="${points}" fill="${paint}"/>`, { scale });
	// The red star is smaller, so a gold rim stays visible: about 10 units at the sides and 7 at
	// the top.
	return outlined(star(PALETTE.gold, 1)) + star(shaded(PALETTE.red, 0.3), 0.88);
}
