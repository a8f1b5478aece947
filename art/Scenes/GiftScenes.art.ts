/*
 * Composes three tall pictures of gifts and treasure, using people, icons and scenery from other
 * modules. Each scene function returns SVG text that goes through `scenePicture` with the same
 * `SIZE`. The scenes are layered from back to front by the order in which strings are joined:
 * background and light, then the main objects, then things near the viewer. `rays` supplies the
 * beams of light for the two gift scenes.
 */
import {
	type Art,
	area,
	dot,
	each,
	icon,
	inFolder,
	line,
	linear,
	outlined,
	oval,
	PALETTE,
	place,
	radial,
	shaded,
	shadow,
	times,
} from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { workerPerson } from "../People/workers";
import { lampLight, landscape, NIGHT, stars } from "../Story/Panel";
import { closedBox } from "../Things/Objects/boxes";
import { lantern } from "../Town/Parts";
import { cat, lanternPost } from "../Town/Scenery";
import { firework } from "../UI/Effects/firework";
import { coinHeap, scenePicture, skyLanterns } from "./scene";

/**
 * Shared by the three scenes. Backgrounds that are drawn here as a `rect` measure 520 by 500,
 * somewhat more than the picture.
 */
const SIZE = { width: 506, height: 464, floor: 92 };

/** Pictures for the gift pages of the activity window. */
export default {
	group: "PageScenes",
	pictures: inFolder("Images/Scene", {
		first_gift: scenePicture({ ...SIZE, scene: firstGift }),
		hurried_gift: scenePicture({ ...SIZE, scene: hurriedGift }),
		treasure: scenePicture({ ...SIZE, scene: treasure }),
	}),
} satisfies Art;

/**
 * Draws twelve beams that spread from 0,`y`. `reach` must be positive, because the path puts a
 * minus sign directly before the numbers.
 */
function rays(y: number, reach: number, colour: string): string {
	// A beam is 26% as wide as it is long, which is an angle of about 15 degrees. With a beam
	// every 30 degrees, beams and gaps look equally wide. A reach of 460 gives a width of about
	// 120 at the far end.
	const blade = `M0 0L-${reach * 0.13} -${reach}H${reach * 0.13}Z`;
	return place(
		times(12, (i) => place(area(blade, colour, 0.22), { turn: i * 30 })),
		{ y },
	);
}

/** Draws a worker who jumps out of a gift box. */
function firstGift(): string {
	const paper = shaded(PALETTE.red, 0.4);
	// The box is split into `back` and `front` so that the worker can be painted between them and
	// seems to stand inside.
	const back = outlined(area("M-112 -92L-96 -112H96L112 -92Z", "#8a2f2a"), 3);
	const front = outlined(
		area("M-112 -92H112L104 30H-104Z", paper) +
			area("M-20 -92H20L19 30H-19Z", shaded(PALETTE.gold, 0.4)) +
			line("M-108 -88H108", "#ff9c7a", 5, 0.7),
		3,
	);
	// Belongs to the lid and uses its coordinates, so it turns and shrinks with it and shares its
	// outline.
	const bow =
		area("M0 -20Q-46 -62 -58 -34Q-58 -10 0 -14Q58 -10 58 -34Q46 -62 0 -20Z", shaded(PALETTE.gold, 0.45)) +
		dot(0, -18, 12, shaded("#e8a02c", 0.4));
	// 244 units wide against 224 for the box, so it would overlap by 10 on each side. It is drawn
	// around its own 0,0 and then placed in the air at an angle.
	const lid = outlined(
		area("M-122 -8H122V30H-122Z", shaded(PALETTE.red, 0.5)) +
			area("M-22 -8H22V30H-22Z", shaded(PALETTE.gold, 0.4)) +
			bow,
		3,
	);
	// x, y and size of each gem.
	const gems: [number, number, number][] = [
		[-168, 26, 60],
		[168, 26, 58],
		[-212, 52, 44],
		[214, 52, 46],
	];
	// `front` has to follow the worker. Its upper edge at -92 hides the worker's lowest (92 - 40)
	// / 1.95 = 27 units or so, including the feet. Worker 10 is a woman of the first building with
	// a bob and a flower, so changes to the formulas in `workerPerson` also change this picture.
	return (
		`<rect x="-260" y="-400" width="520" height="500" fill="${radial("#fff0b0", "#f0764a", { x: 0.5, y: 0.5, radius: 0.7 })}"/>` +
		rays(-150, 460, "#fff6c8") +
		oval(0, 62, [280, 60], "#d0583e") +
		place(firework(0.5, [PALETTE.purple, PALETTE.pink]), { x: -176, y: -210, scale: 0.66 }) +
		place(firework(0.6, [PALETTE.teal, PALETTE.blue]), { x: 186, y: -120, scale: 0.56 }) +
		place(lid, { x: 150, y: -232, turn: 24, scale: 0.82 }) +
		back +
		place(
			drawPerson({ ...workerPerson(10), weapon: undefined, face: "happy" }, { pose: { nearArm: 130, farArm: -130 } }),
			{
				x: 0,
				y: -40,
				scale: 1.95,
			},
		) +
		front +
		place(coinHeap(24, { width: 200, height: 40 }), { x: -168, y: 70 }) +
		place(coinHeap(24, { width: 200, height: 40 }), { x: 168, y: 70 }) +
		each(gems, ([x, y, size]) => icon("gem-stone", { x, y, size, outline: 2 }))
	);
}

/** Draws a pile of gifts at night, with an alarm clock because the offer ends soon. */
function hurriedGift(): string {
	// x, y and size, from the bottom row to the top one. The order matters: the large middle
	// parcel overlaps its two neighbours, and higher parcels are painted over those they rest on.
	const parcels: [number, number, number][] = [
		[-96, -22, 124],
		[98, -22, 124],
		[0, -26, 140],
		[-50, -126, 110],
		[54, -126, 106],
		[2, -214, 100],
	];
	// Light and rays come before the parcels and so shine from behind them. The clock and the cat
	// come last, in front of the pile.
	return (
		landscape(NIGHT, ["#6d5a9a", "#4a3f7c"]) +
		stars(12) +
		skyLanterns([
			[-190, -220, 1.2],
			[-130, -266, 0.8],
			[176, -246, 1.1],
			[214, -180, 0.7],
			[120, -282, 0.6],
		]) +
		lampLight(0, -70, 230) +
		rays(-110, 420, "#ffe9a0") +
		place(lanternPost(), { x: -222, y: 0, scale: 2.2 }) +
		place(lanternPost(), { x: 222, y: 0, scale: 2.2, mirrored: true }) +
		shadow({ y: 34, rx: 210, ry: 18 }) +
		each(parcels, ([x, y, size]) => icon("wrapped-gift", { x, y, size, outline: 2 })) +
		icon("alarm-clock", { x: 184, y: 24, size: 104, outline: 2.2 }) +
		place(cat(), { x: -190, y: 62, scale: 1.5 })
	);
}

/** Draws a cellar full of chests. */
function treasure(): string {
	// Chests differ just in colour, place and size.
	const chest = (colour: string, x: number, y: number, scale: number) =>
		place(closedBox({ colour, emblem: "gem", hasGoldCorners: true }), { x, y, scale });
	// The lower row of chests comes before the upper row, and the gold one is the last, so it
	// covers its neighbours where they meet. The coins follow, in front of the chests. The ropes
	// end at y -290, where the lanterns are placed, so change both together.
	return (
		`<rect x="-260" y="-400" width="520" height="500" fill="${radial("#c98a5a", "#5a3550", { x: 0.5, y: 0.55, radius: 0.8 })}"/>` +
		line(
			"M-250 -270H250M-250 -190H250M-250 -110H250M-250 -30H250M-170 -270V-190M20 -270V-190M180 -270V-190M-60 -380V-270M120 -380V-270M-80 -190V-110M110 -190V-110M-190 -110V-30M30 -110V-30M200 -110V-30",
			"#4a2b45",
			4,
			0.25,
		) +
		`<rect x="-260" y="4" width="520" height="90" fill="${linear("#8a5a52", "#5d3a48")}"/>` +
		lampLight(0, -90, 240) +
		line("M-196 -400V-290M196 -400V-290", "#5b3018", 5) +
		each([-196, 196], (x) => place(lantern({}), { x, y: -290, scale: 2.4 })) +
		chest(PALETTE.purple, -168, 14, 1.3) +
		chest(PALETTE.blue, 168, 14, 1.3) +
		chest("#e0558a", -58, 0, 1.3) +
		chest(PALETTE.teal, 60, 0, 1.3) +
		chest(PALETTE.orange, -112, -88, 1.25) +
		chest(PALETTE.green, 112, -88, 1.25) +
		chest(PALETTE.gold, 0, -96, 1.35) +
		place(coinHeap(66, { width: 480, height: 56 }), { y: 74 })
	);
}
