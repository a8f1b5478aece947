/*
 * Describes the four panels of the first page and draws their scenes. A scene is stored as a
 * function and runs when `panelPicture` draws the panel, which puts 0,0 on the floor and cuts off
 * what lies outside the frame. The order of the list counts: Story.art.ts numbers pictures and
 * clips by it and uses its length to find where the second page begins.
 */
import { each, INK, icon, line, linear, place, recoloured } from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { TOWNSFOLK } from "../People/townsfolk";
import { lantern } from "../Town/Parts";
import { gate, lanternPost, pine } from "../Town/Scenery";
import { clinic, tavern } from "../Town/Shops";
import { box, outlinedLine } from "../UI/box";
import { DARK_GRASS, DUSK, lampLight, landscape, NIGHT, type Panel, room, stars, tint } from "./Panel";

/** First page of the opening cartoon: the player takes over a dark town and lights the first lantern. */
export const EMPTY_TOWN: Panel[] = [
	{ width: 690, height: 356, caption: "那年秋天，你收到爷爷的一封信。", scene: letter },
	{ width: 338, height: 412, caption: "“灯火镇交给你了。”", scene: farewell },
	{ width: 338, height: 412, caption: "可镇上没有一盏灯。", scene: darkStreet },
	{ width: 690, height: 406, caption: "于是，你点亮了第一盏。", scene: firstLight },
];

function letter(): string {
	const pane = { x: -270, y: -210, width: 150, height: 120, radius: 8 };
	// The two bars cross at -195, -150, the middle of the pane. They must move with it.
	const window =
		box(pane, linear("#3a3a84", "#a070c0"), { lineWidth: 6 }) + line("M-195 -210V-90M-270 -150H-120", INK, 5);
	const board = { x: -90, y: -62, width: 230, height: 16, radius: 5 };
	const desk = box(board, linear("#c98647", "#8f5630")) + outlinedLine("M-70 -46V26M120 -46V26", "#8f5630", 7);
	// The desk follows the person and hides the lower body. The lantern comes after its light, so
	// the glow does not cover it.
	return (
		room() +
		window +
		place(drawPerson({ ...TOWNSFOLK.player, face: "happy" }, { pose: { nearArm: 62 } }), { x: 180, y: 20, scale: 2 }) +
		desk +
		icon("scroll", { x: 20, y: -106, size: 100 }) +
		lampLight(-40, -90, 110) +
		place(lantern({}), { x: -46, y: -92, scale: 1.5 })
	);
}

/**
 * The tint lies between the gate and the old mayor: it darkens the background and leaves him in
 * full colour.
 */
function farewell(): string {
	return (
		landscape(DUSK, DARK_GRASS) +
		place(gate(), { x: 0, y: -26, scale: 1.3 }) +
		tint("#4a2f86", 0.25) +
		place(drawPerson(TOWNSFOLK.oldMayor, { pose: { farArm: -110 } }), { x: 20, y: 4, scale: 1.7 })
	);
}

function darkStreet(): string {
	const houses =
		place(clinic(), { x: 96, y: -52, scale: 0.95 }) +
		place(tavern(), { x: -56, y: -26, scale: 1.2 }) +
		place(pine(), { x: 136, y: 0, scale: 1.2 });
	// Only the houses and the pine are recoloured. The panel is 338 wide, so its left edge is at x
	// -169, where the cobweb's corner hangs.
	return landscape(NIGHT, DARK_GRASS) + stars(3) + unlit(houses) + place(cobweb(), { x: -169, y: -348 });
}

/** Recolours a drawing in dark blue, for things in the dark. */
function unlit(drawing: string): string {
	return recoloured(drawing, ["#1c1a44", "#2c2a62", "#3f3d80", "#54529a", "#6765ac"]);
}

/** Draws a cobweb for an upper left corner. 0,0 is the corner. */
function cobweb(): string {
	// Angles in radians. y grows downwards, so angles between 0 and 90 degrees run right and down
	// from the corner.
	const threads = [4, 25, 46, 67, 87].map((angle) => (angle * Math.PI) / 180);
	const at = (angle: number, reach: number) =>
		`${Math.round(Math.cos(angle) * reach)} ${Math.round(Math.sin(angle) * reach)}`;
	// Each spoke starts at the corner. The first, at 4 degrees, ends at "118 8".
	const spokes = threads.map((angle) => `M0 0L${at(angle, 118)}`).join("");
	// Joins neighbouring threads with arcs, four for each ring. `slice(1)` shifts the index, so
	// `threads[i]` is the thread before `angle`. The control point lies at 0.84 of the reach,
	// which makes the arc sag towards the corner.
	const rings = [36, 66, 98].flatMap((reach) =>
		threads
			.slice(1)
			.map((angle, i) => `M${at(threads[i], reach)}Q${at((threads[i] + angle) / 2, reach * 0.84)} ${at(angle, reach)}`),
	);
	return line(spokes + rings.join(""), "#e4e2ff", 2.4, 0.7);
}

function firstLight(): string {
	const row = each([-290, 292], (x) => place(lanternPost(), { x, y: 0, scale: 1.6, mirrored: x > 0 }));
	// The tavern and the lantern posts are recoloured together. The light, the player and the
	// lantern must stay outside `unlit` and come later, or the first light would be dark as well.
	return (
		landscape(NIGHT, DARK_GRASS) +
		stars(8) +
		unlit(place(tavern(), { x: 190, y: -34, scale: 1.15 }) + row) +
		lampLight(-78, -126, 230) +
		place(drawPerson({ ...TOWNSFOLK.player, face: "happy" }, { pose: { nearArm: 118 } }), { x: 10, y: 8, scale: 1.9 }) +
		place(lantern({}), { x: -78, y: -150, scale: 2.4 })
	);
}
