/*
 * Draws the night street for the seven-day goals, plus separate pictures of a lantern in two
 * states and of a sleeping cat. The street holds only the rope; the lanterns are pictures of their
 * own.
 */
import { type Art, each, halo, inFolder, line, oval, PALETTE, place, radial, shadow, text } from "../Kit";
import { lampLight, landscape, stars, tint } from "../Story/Panel";
import { sleepingCat } from "../Town/Scenery";
import { alchemy, clinic, smithy, tavern } from "../Town/Shops";
import { rope, scenePicture } from "./scene";

/**
 * Shared by the picture and its rope, so that the rope reaches from edge to edge.
 */
const WIDTH = 506;

/** Pictures for the seven-day goals: the town at night, lanterns and a sleeping cat. */
export default {
	group: "PageScenes",
	pictures: inFolder("Images/Scene", {
		week: scenePicture({ width: WIDTH, height: 176, floor: 30, scene: week }),
		asleep: { size: [330, 250], origin: [165, 212], draw: asleep },
		day_idle: { size: [80, 100], origin: [40, 22], draw: () => dayLantern(false) },
		day_active: { size: [130, 124], origin: [65, 34], draw: () => dayLantern(true) },
	}),
} satisfies Art;

/** Draws the town at night, and a rope for the lanterns of the seven days. 0,0 is the middle of the floor. */
function week(): string {
	// Six houses stand 92 units apart, at x -230, -138, -46, 46, 138 and 230. The lamp lights
	// below repeat these positions and must change with them.
	const houses = each([smithy, tavern, alchemy, clinic, tavern, smithy], (draw, index) =>
		place(draw(), { x: -230 + index * 92, y: 12, scale: 0.46 }),
	);
	// The tint darkens sky and houses, so the lights have to come after it. The rope's middle
	// hangs at -130 + 12 = -118.
	return (
		landscape(["#262660", "#8a5cae"], ["#4a4a86", "#38386c"]) +
		stars(6) +
		houses +
		tint("#2c2a70", 0.5) +
		each([-230, -138, -46, 46, 138, 230], (x) => lampLight(x, -8, 40)) +
		rope(WIDTH, -130, 12)
	);
}

function dayLantern(isLit: boolean): string {
	const [light, deep, cap] = isLit ? ["#fffbd0", "#ff9a3a", PALETTE.gold] : ["#f0a898", "#b8504e", "#d9a05a"];
	// The dark oval is 3 units larger all round and remains visible as the outline.
	const paper =
		oval(0, 34, [36, 31], "#5b3018") +
		oval(0, 34, [33, 28], radial(light, deep, { x: 0.5, y: 0.45, radius: 0.62 })) +
		line("M-14 10Q-22 34 -14 58M14 10Q22 34 14 58", deep, 2.4, 0.5);
	const end = (y: number) =>
		`<rect x="-14" y="${y}" width="28" height="7" rx="3" fill="${cap}" stroke="#5b3018" stroke-width="2.4"/>`;
	const tassel = line("M0 66V74M-5 67V72M5 67V72", PALETTE.red, 3.4);
	const shine = isLit ? oval(0, 34, [62, 58], halo("#ffe9a0", 1)) : "";
	// The halo comes before the paper, so it glows around the lantern without washing out its
	// colours.
	return line("M0 -18V4", "#5b3018", 3.4) + shine + paper + end(4) + end(59) + tassel;
}

/** Draws a sleeping cat. */
function asleep(): string {
	// Each letter is higher, further right and larger than the one before, as if drifting away.
	const dreams = each(
		[
			[34, -110, 26],
			[62, -136, 34],
			[98, -160, 42],
		],
		([x, y, size]) => text("Z", { x, y, size, fill: "#fff6d8", strokeWidth: 5 }),
	);
	return shadow({ y: 24, rx: 116, ry: 12 }) + place(sleepingCat(), { y: 24, scale: 2.1 }) + dreams;
}
