/*
 * Describes the five panels of the second page and draws their scenes from people, buildings and
 * effects made elsewhere. Each scene joins its layers from back to front, and a tint changes only
 * what was drawn before it. These panels are numbered after those of the first page, so the first
 * one here is panel 5, whose clip also turns the old page away.
 */
import { each, icon, line, linear, PALETTE, place } from "../Kit";
import { drawMonster } from "../Monsters/drawMonster";
import { drawPerson } from "../People/drawPerson";
import { heroPerson } from "../People/heroes";
import { HIT_FLASHES } from "../People/hitFlashes";
import { TOWNSFOLK } from "../People/townsfolk";
import { arena, blossomTree, garland, gate } from "../Town/Scenery";
import { alchemy, clinic, smithy, tavern } from "../Town/Shops";
import { box } from "../UI/box";
import { firework } from "../UI/Effects/firework";
import { DARK_GRASS, DAY, DUSK, GRASS, lampLight, landscape, NIGHT, type Panel, room, stars, tint } from "./Panel";

/** Second page of the opening cartoon: the light attracts heroes, and the town opens again. */
export const NEW_TOWN: Panel[] = [
	{ width: 690, height: 290, caption: "赶路的英雄，远远看见了光。", scene: onTheRoad },
	{ width: 338, height: 320, caption: "喝碗米酒，歇歇脚。", scene: atTheTavern },
	{ width: 338, height: 320, caption: "敷好药，养足精神。", scene: healed },
	{ width: 690, height: 250, caption: "山洞里的怪兽？斗兽场上见！", scene: fight },
	{ width: 690, height: 300, caption: "灯火镇，今天重新开张！", scene: opening },
];

function onTheRoad(): string {
	// Heroes 1, 5 and 9 stand at x 60, 170 and 280, inside the right edge at 345.
	const travellers = each([1, 5, 9], (id, index) =>
		place(drawPerson(heroPerson(id), { pose: { nearLeg: 24, farLeg: -22, nearArm: -16 } }), {
			x: 60 + index * 110,
			y: 4,
			scale: 1.3,
		}),
	);
	// The tint darkens the road, the gate and its light, but not the travellers, who are added
	// last.
	return (
		landscape(NIGHT, DARK_GRASS) +
		stars(5) +
		lampLight(-250, -70, 190) +
		place(gate(), { x: -262, y: -44, scale: 0.62 }) +
		tint("#2a2a6c", 0.2) +
		travellers
	);
}

function atTheTavern(): string {
	// At 360 wide, the counter is wider than the panel's 338, so the frame cuts off both ends and
	// no side edge shows.
	const board = { x: -180, y: -46, width: 360, height: 80, radius: 0 };
	const counter = box(board, linear("#d99a55", "#a9662f"), { lineWidth: 4 }) + line("M-180 -36H180", "#ffe2a8", 5, 0.6);
	// The counter covers the hero's legs, and the drink and the bowl stand in front of it.
	return (
		room() +
		lampLight(0, -130, 170) +
		place(drawPerson({ ...heroPerson(14), face: "happy", weapon: undefined }), { x: 26, y: 22, scale: 1.9 }) +
		counter +
		icon("sake", { x: -70, y: -72, size: 70 }) +
		icon("steaming-bowl", { x: 104, y: -66, size: 62 })
	);
}

function healed(): string {
	// `weapon: undefined` must follow the spread to replace the hero's own weapon. The spread
	// makes a new object, so the one from `heroPerson` keeps its weapon.
	return (
		landscape(DAY, GRASS) +
		place(clinic(), { x: 30, y: -36, scale: 1.25 }) +
		place(drawPerson({ ...heroPerson(2), face: "happy", weapon: undefined }, { pose: { nearArm: 125 } }), {
			x: 10,
			y: 8,
			scale: 1.6,
		}) +
		icon("heart-suit", { x: -104, y: -156, size: 44 }) +
		icon("herb", { x: 116, y: -30, size: 58 })
	);
}

function fight(): string {
	const hero = heroPerson(10);
	// Hero and flash form one drawing, so that `place` moves and scales them together and the
	// flash stays on the blow. The flash takes its colour from the robe.
	const blow =
		drawPerson(hero, { pose: { all: -8, nearArm: 42, weapon: -62, farArm: 30, nearLeg: 24, farLeg: -22 } }) +
		HIT_FLASHES.swing(hero.robe);
	// The frame shows about y -174 to 10. The arena's 0,0 lies far below that, at 612, so only its
	// upper part can be seen behind the fighters.
	return (
		landscape(DAY, GRASS) +
		place(arena(), { y: 612, scale: 2.6 }) +
		tint("#fff3d0", 0.2) +
		place(drawMonster(4, true), { x: -130, y: 2, scale: 1.25, mirrored: true }) +
		place(blow, { x: 140, y: 4, scale: 1.4 })
	);
}

function opening(): string {
	const houses =
		place(smithy(), { x: -240, y: -40, scale: 0.95 }) +
		place(alchemy(), { x: 240, y: -40, scale: 0.95 }) +
		place(tavern(), { x: -118, y: -32, scale: 0.88 }) +
		place(blossomTree(), { x: 126, y: -26, scale: 1.2 });
	// Positions are matched to the heroes by index: hero 3 stands at -290, hero 11 at 320. A
	// further hero needs a further position. The gap between -190 and 170 leaves room for the gate
	// and the player.
	const guests = each([3, 7, 12, 16, 11], (id, index) =>
		place(drawPerson({ ...heroPerson(id), weapon: undefined }, { pose: { nearArm: 120 } }), {
			x: [-290, -190, 170, 250, 320][index],
			y: 12,
			scale: 0.95,
		}),
	);
	// The lights share the x positions of smithy, tavern and alchemy, so a house that moves needs
	// its light moved too. They follow the tint, which would otherwise dim them.
	return (
		landscape(DUSK, DARK_GRASS) +
		houses +
		tint("#4a2f86", 0.16) +
		each([-240, -118, 240], (x) => lampLight(x, -70, 90)) +
		place(gate(), { x: 20, y: -6, scale: 1.15 }) +
		place(garland(), { x: -230, y: 0, scale: 1.1 }) +
		guests +
		place(drawPerson({ ...TOWNSFOLK.player, face: "happy" }, { pose: { nearArm: 130, farArm: -130 } }), {
			x: 20,
			y: 14,
			scale: 1.35,
		}) +
		place(firework(0.45, [PALETTE.gold, PALETTE.pink]), { x: -196, y: -178, scale: 0.5 }) +
		place(firework(0.55, [PALETTE.teal, PALETTE.gold]), { x: 164, y: -188, scale: 0.45 })
	);
}
