/*
 * Draws two backdrops as SVG text: a town under an evening sky, and a dark strip that fades out
 * above and below. The scene is a sum of pieces joined from back to front, so the order of that
 * sum decides what covers what. SIZE sets the picture, frame, sky and spread of the stars, but the
 * hills and buildings have fixed coordinates that must change with it.
 */
import { type Art, area, clipped, dot, each, halo, inFolder, linear, oval, place, radial, random, times } from "../Kit";
import { skyLantern } from "../Launch/skyLantern";
import { blossomTree, pine } from "../Town/Scenery";
import { alchemy, tavern } from "../Town/Shops";
import { plainBox } from "./box";

const SIZE: [width: number, height: number] = [584, 236];

/** Backgrounds for rewards and offers. */
export default {
	group: "Cards",
	pictures: inFolder("Images/UI/View", {
		evening: { size: SIZE, draw: evening },
		dusk: { size: [32, 200], border: [4, 90, 4, 90], draw: dusk },
	}),
} satisfies Art;

/**
 * Draws a dark band with soft edges, for the whole width of the screen. Things on this band are easy to see over any
 * background.
 */
function dusk(): string {
	const night = "#1f0d07";
	// The two digits added to the colour are its opacity: 00 is clear and bb is 187 of 255, about
	// 73%. Both fades meet the middle strip at bb, so no seam shows. The border of 90 above and
	// below leaves only that strip, 20 high, to stretch.
	const edge = (y: number, from: string, to: string) =>
		`<rect y="${y}" width="32" height="90" fill="${linear(night + from, night + to)}"/>`;
	return `${edge(0, "00", "bb")}<rect y="90" width="32" height="20" fill="${night}bb"/>${edge(110, "bb", "00")}`;
}

/** Draws the town in the evening, with paper lanterns in the sky. */
function evening(): string {
	const [width, height] = SIZE;
	const frame = { x: 2, y: 2, width: width - 4, height: height - 4, radius: 20 };
	const sky = `<rect width="${width}" height="${height}" fill="${linear("#3c3690", "#ffb784", { middle: "#b565a8" })}"/>`;
	const moon = dot(506, 50, 46, halo("#fff0c4", 0.5)) + dot(506, 50, 21, radial("#fffdf0", "#ffe2a0"));
	const hills =
		area("M0 190Q90 120 190 168Q300 110 400 166Q500 118 584 176V236H0Z", linear("#94609c", "#7c4c90")) +
		area("M0 212Q150 172 292 204Q440 172 584 210V236H0Z", linear("#6f9a78", "#4c8274"));
	const town =
		place(tavern(), { x: 78, y: 226, scale: 0.5 }) +
		place(pine(), { x: 158, y: 222, scale: 0.7 }) +
		place(blossomTree(), { x: 428, y: 222, scale: 0.62 }) +
		place(alchemy(), { x: 506, y: 226, scale: 0.5 });
	// Tints everything below y 100. The lights and lanterns are added after it, so they keep their
	// full glow.
	const dusk = `<rect y="100" width="${width}" height="140" fill="${linear("#4a2f8600", "#4a2f8655")}"/>`;
	// These x positions are those of the tavern and the alchemy shop above. Move them together.
	const lights = each([78, 506], (x) => oval(x, 196, [70, 46], halo("#ffc65a", 0.6)));
	const lanterns = each(
		[
			[44, 52, 0.42],
			[128, 92, 0.34],
			[178, 38, 0.28],
			[404, 44, 0.34],
			[448, 104, 0.28],
			[214, 126, 0.2],
			[372, 134, 0.22],
		],
		([x, y, scale]) => place(skyLantern(), { x, y, scale }),
	);
	return clipped(sky + stars() + moon + hills + town + dusk + lights + lanterns, plainBox(frame, "#fff"));
}

function stars(): string {
	const chance = random(4);
	return times(34, () => {
		// Takes three numbers for each star. If each is 0.5, the star is at 292,55 with radius
		// 1.5. The factor 110 keeps stars in the upper sky, above the hills.
		const [x, y, size] = [chance() * SIZE[0], chance() * 110, 0.8 + chance() * 1.4];
		return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${size.toFixed(1)}" fill="#fff6d8" opacity=".75"/>`;
	});
}
