/*
 * Composes four framed backgrounds from shared scenery, each as one string of markup in which
 * later pieces cover earlier ones. The exported table gives every scene function to
 * `scenePicture`, which moves its 0,0 to the middle of the floor and clips whatever reaches past
 * the frame. Coordinates therefore run from the floor: negative `y` is up, and `x` is negative on
 * the left.
 */
import {
	type Art,
	area,
	dot,
	each,
	halo,
	icon,
	inFolder,
	line,
	oval,
	PALETTE,
	place,
	radial,
	shaded,
	shadow,
} from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { TOWNSFOLK } from "../People/townsfolk";
import { workerPerson } from "../People/workers";
import { lampLight, landscape, NIGHT, stars } from "../Story/Panel";
import { smallFlags } from "../Town/Parts";
import { blossomTree, flowerBush, lanternPost, pine, roseBush } from "../Town/Scenery";
import { clinic, tavern } from "../Town/Shops";
import { coinHeap, moon, morning, road, scenePicture, skyLanterns } from "./scene";

/** Backgrounds for the hero statue, the growth fund, the weekly card and the monthly card. */
export default {
	group: "PageScenes",
	pictures: inFolder("Images/Scene", {
		plaza: scenePicture({ width: 652, height: 296, floor: 58, scene: plaza }),
		fund: scenePicture({ width: 506, height: 216, floor: 40, scene: moneyTree }),
		week_card: scenePicture({ width: 232, height: 156, floor: 38, scene: weekCard }),
		month_card: scenePicture({ width: 232, height: 156, floor: 38, scene: monthCard }),
	}),
} satisfies Art;

/** Draws the town square behind the hero statue. 0,0 is the middle of the floor. */
function plaza(): string {
	// Draws one step whose lower edge is 18 units down and 12 units wider on each side. The first
	// step spans y -6 to 12 and the second starts at 10, so the second must be drawn later to
	// cover the overlap.
	const step = (y: number, half: number) =>
		area(`M${-half} ${y}H${half}L${half + 12} ${y + 18}H${-half - 12}Z`, shaded("#e4dcd8", 0.3)) +
		line(`M${-half} ${y}H${half}`, "#fff", 3, 0.6);
	// Both runs of flags share the point 0,-236, which makes them look like one line with a peak
	// in the middle.
	return (
		morning() +
		place(tavern(), { x: -262, y: -44, scale: 0.8 }) +
		place(clinic(), { x: 262, y: -44, scale: 0.8 }) +
		place(blossomTree(), { x: -172, y: -30, scale: 1.15 }) +
		place(blossomTree(), { x: 176, y: -30, scale: 1.1 }) +
		smallFlags({ from: [-330, -214], to: [0, -236], count: 9 }) +
		smallFlags({ from: [0, -236], to: [330, -214], count: 9 }) +
		road(600, 74) +
		oval(0, -70, [190, 150], halo("#fff6c0", 0.9)) +
		step(-6, 118) +
		step(10, 138) +
		place(flowerBush(), { x: -204, y: 26, scale: 0.9 }) +
		place(roseBush(), { x: 206, y: 26, scale: 0.9 })
	);
}

/** Draws the scene of the growth fund: two people beside a tree with coins as fruit. 0,0 is the middle of the floor. */
function moneyTree(): string {
	// Each entry is x, y and radius of a ball of leaves.
	const crown: [number, number, number][] = [
		[-62, -96, 34],
		[62, -98, 34],
		[-30, -126, 38],
		[32, -128, 38],
		[0, -100, 40],
		[0, -146, 30],
	];
	const fruit: [number, number][] = [
		[-70, -86],
		[-38, -108],
		[-10, -134],
		[26, -112],
		[66, -88],
		[2, -92],
		[44, -138],
		[-44, -142],
	];
	// Outlines come from drawing a shape twice: the 17 wide trunk under the 11 wide one leaves 3
	// units of dark edge on each side. All dark balls of the crown come before all green ones, so
	// the green hides the edges inside the crown and only its outer contour stays. The pot comes
	// after the trunk to hide its foot.
	const tree =
		shadow({ y: 22, rx: 70, ry: 10 }) +
		line("M0 -6Q-6 -40 0 -86M-2 -44L-44 -84M0 -40L46 -84", "#5b3018", 17) +
		line("M0 -6Q-6 -40 0 -86M-2 -44L-44 -84M0 -40L46 -84", "#b0713a", 11) +
		each(crown, ([x, y, r]) => dot(x, y, r + 3, "#5b3018")) +
		each(crown, ([x, y, r]) => dot(x, y, r, shaded("#6fc45a", 0.45))) +
		each(fruit, ([x, y]) => icon("coin", { x, y, size: 32, outline: 1.6 })) +
		area("M-48 -24H48L35 24H-35Z", "#5b3018") +
		area("M-44 -20H44L32 20H-32Z", shaded(PALETTE.red, 0.4)) +
		line("M-50 -22H50", "#5b3018", 15) +
		line("M-50 -22H50", PALETTE.gold, 9);
	// Both people share one pose, and a negative `x` mirrors it for the person on the left.
	const friend = (person: Parameters<typeof drawPerson>[0], x: number) =>
		place(drawPerson({ ...person, weapon: undefined, face: "happy" }, { pose: { nearArm: 126, farArm: -30 } }), {
			x,
			y: 18,
			scale: 1.02,
			mirrored: x < 0,
		});
	// `coinHeap` seeds its random numbers with the count, so these two heaps of 14 coins look
	// identical. They come before the tree, whose pot overlaps their inner ends.
	return (
		morning() +
		place(pine(), { x: -226, y: -26, scale: 1.05 }) +
		place(blossomTree(), { x: 222, y: -26, scale: 0.95 }) +
		road(460, 56) +
		oval(0, -90, [190, 130], halo("#fff3a0", 0.8)) +
		place(coinHeap(14, { width: 120, height: 22 }), { x: -94, y: 26 }) +
		place(coinHeap(14, { width: 120, height: 22 }), { x: 96, y: 26 }) +
		tree +
		friend(TOWNSFOLK.player, -184) +
		friend(workerPerson(14), 184)
	);
}

/**
 * Draws the card's day scene. Inside the frame, x runs from about -113 to 113, so the flags from
 * -120 to 120 are cut off at both sides and seem to continue beyond the card.
 */
function weekCard(): string {
	return (
		morning() +
		dot(64, -74, 26, radial("#fffbe0", "#ffc93a", { x: 0.45, y: 0.4 })) +
		oval(64, -74, [64, 64], halo("#fff0a0", 0.8)) +
		place(clinic(), { x: -62, y: 2, scale: 0.6 }) +
		place(blossomTree(), { x: 66, y: 8, scale: 0.6 }) +
		smallFlags({ from: [-120, -96], to: [120, -100], count: 7 })
	);
}

function monthCard(): string {
	// The lamp light follows the tavern so that it falls on the building instead of behind it.
	return (
		landscape(NIGHT, ["#6a78a8", "#4f5a8c"]) +
		stars(9) +
		moon(-52, -64, 30) +
		place(tavern(), { x: 56, y: 4, scale: 0.66 }) +
		lampLight(56, -16, 62) +
		place(lanternPost(), { x: -98, y: 14, scale: 0.9 }) +
		skyLanterns([[-8, -88, 0.6]])
	);
}
