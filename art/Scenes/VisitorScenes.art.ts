/*
 * Builds a day and a night backdrop of the same size and floor height, so both share one
 * coordinate system. Each function joins its pieces from back to front, and `scenePicture` adds
 * the frame and clips the overhang.
 */
import { type Art, each, inFolder, place } from "../Kit";
import { lampLight, landscape, NIGHT, stars, tint } from "../Story/Panel";
import { smallFlags } from "../Town/Parts";
import { blossomTree, garland, lanternPost, pine, stall } from "../Town/Scenery";
import { general, tavern } from "../Town/Shops";
import { trader } from "../Town/Sights";
import { moon, morning, road, scenePicture } from "./scene";

const SIZE = { width: 636, height: 258, floor: 50 };

/** Backgrounds for the windows of the sponsor (by day) and the trader (at night). */
export default {
	group: "VisitorScenes",
	pictures: inFolder("Images/Scene", {
		market_day: scenePicture({ ...SIZE, scene: day }),
		market_night: scenePicture({ ...SIZE, scene: night }),
	}),
} satisfies Art;

function day(): string {
	// The flags run from -330 to 330, past the picture's half width of 318, so their ends stay
	// hidden.
	return (
		morning() +
		place(tavern(), { x: -30, y: -42, scale: 0.92 }) +
		place(general(), { x: 204, y: -40, scale: 0.92 }) +
		place(blossomTree(), { x: -262, y: -28, scale: 1.2 }) +
		smallFlags({ from: [-330, -190], to: [330, -196], count: 15 }) +
		road(620, 80) +
		place(stall(), { x: 84, y: 2, scale: 1.05 })
	);
}

function night(): string {
	// The tint dims everything joined before it, including the trader. His lamp light, the garland
	// and the lantern post follow, so they stay bright.
	return (
		landscape(NIGHT, ["#5c6f8a", "#46587c"]) +
		stars(7) +
		moon(-70, -160, 30) +
		place(pine(), { x: -286, y: -24, scale: 1.2 }) +
		place(trader(), { x: 176, y: -12, scale: 1.12 }) +
		road(620, 80) +
		tint("#2a2a6c", 0.2) +
		lampLight(176, -50, 150) +
		place(garland(), { x: -20, y: 0, scale: 1.1 }) +
		each([-246], (x) => place(lanternPost(), { x, y: 16, scale: 1.5 }))
	);
}
