/*
 * Builds an evening square behind a heap of coins, five separate pictures of heroes, and the
 * looping clip that makes them hop. The order of GUESTS sets both the picture names and the clip's
 * targets, guest_1 to guest_5, so the two stay matched when the list changes. Scenes are strings
 * of drawing markup, joined from back to front.
 */
import { type Art, inFolder, type Picture, place, shadow } from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { heroPerson } from "../People/heroes";
import { lampLight, tint } from "../Story/Panel";
import { garland, gate } from "../Town/Scenery";
import { smithy, tavern } from "../Town/Shops";
import { keys, loop } from "../UI/Effects/moves";
import { coinHeap, evening, road, scenePicture, skyLanterns } from "./scene";

/** Ids of the heroes who look over the upper edge of the window, from left to right. */
const GUESTS = [7, 3, 11, 16, 12];

/** Pictures and clip for the window with the offline earnings: the town square, and heroes who cheer. */
export default {
	group: "Homecoming",
	pictures: inFolder("Images/Scene", {
		homecoming: scenePicture({ width: 638, height: 380, floor: 76, scene: townSquare }),
		...Object.fromEntries(GUESTS.map((hero, index) => [`guest_${index + 1}`, guest(hero, index)])),
	}),
	clips: {
		"Games/Scene/cheer": loop(
			1.2,
			Object.fromEntries(
				GUESTS.map((_, index) => {
					// Starts are 0, 0.2, 0.4, 0 and 0.2, so neighbours never hop in step. The
					// latest hop ends at 0.4 + 0.4 = 0.8, before the loop restarts at 1.2.
					const start = (index % 3) * 0.2;
					const hop = keys([0, 0], [start, 0], [start + 0.2, 16], [start + 0.4, 0], [1.2, 0]);
					return [`guest_${index + 1}/hop`, { y: hop }];
				}),
			),
		),
	},
} satisfies Art;

function guest(hero: number, index: number): Picture {
	const pose = index % 2 ? { nearArm: 134, farArm: -20 } : { nearArm: 128, farArm: -132 };
	// `weapon` and `face` must follow the spread, or the hero's own values would win.
	const draw = () =>
		place(drawPerson({ ...heroPerson(hero), weapon: undefined, face: "happy" }, { pose }), { scale: 1.55 });
	return { size: [190, 230], origin: [95, 210], draw };
}

function townSquare(): string {
	const sides = (x: number) => place(garland(), { x, y: 2, scale: 1.25 });
	// The tint covers only the sky, lanterns and shops, because the rest is joined after it.
	return (
		evening() +
		skyLanterns([
			[-120, -210, 1],
			[96, -226, 0.8],
			[-30, -236, 0.6],
			[176, -196, 0.5],
		]) +
		place(tavern(), { x: -216, y: -34, scale: 1.05 }) +
		place(smithy(), { x: 214, y: -34, scale: 1.1 }) +
		tint("#4a2f86", 0.2) +
		lampLight(-216, -70, 120) +
		lampLight(214, -70, 120) +
		road(620, 90) +
		place(gate(), { x: 0, y: -24, scale: 1.05 }) +
		sides(-226) +
		sides(226) +
		lampLight(0, -40, 190) +
		shadow({ y: 44, rx: 270, ry: 16 }) +
		place(coinHeap(150, { width: 590, height: 92 }), { y: 56 })
	);
}
