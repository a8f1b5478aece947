/*
 * Links each effect picture to an endless movement by its path: the string that is a key under
 * `pictures` is passed again to `risingPieces` or `flashingLights`, so a path must change in both
 * places. The drawings are made around 0,0, and `size` and `origin` must leave room for them on
 * all sides.
 */
import { type Art, area, darker, dot, each, icon, mix, outlined, type Picture, radial } from "../Kit";
import { flashingLights, risingPieces } from "./endlessMovements";

/** Endless animations over some buildings, and their pictures: smoke, purple steam, embers and sparks. */
export default {
	group: "Sites",
	pictures: {
		"Images/Map/Effect/smoke": puff("#ffffff", "#cfc8de"),
		"Images/Map/Effect/magic": puff("#f8e4ff", "#bd8ff2"),
		"Images/Map/Effect/ember": { size: [40, 40], origin: [20, 20], draw: () => icon("fire", { size: 36, outline: 0 }) },
		"Images/Map/Effect/spark": { size: [44, 44], origin: [22, 22], draw: spark },
	},
	skeletons: {
		"Games/Map/smoke": risingPieces("Images/Map/Effect/smoke", { height: 120, sway: 18, seconds: 4 }),
		"Games/Map/magic": risingPieces("Images/Map/Effect/magic", { height: 100, sway: 26, seconds: 3.4 }),
		"Games/Map/embers": risingPieces("Images/Map/Effect/ember", { height: 80, sway: 34, seconds: 2.4 }),
		"Games/Map/sparks": flashingLights("Images/Map/Effect/spark"),
	},
} satisfies Art;

/** Returns the picture of a small cloud with a thin outline. */
function puff(light: string, shade: string): Picture {
	// x, y and radius of three overlapping circles. They span -22 to 21 across and -20 to 16 down,
	// which leaves room for the outline in the 54 by 48 picture.
	const curls = [
		[-11, 5, 11],
		[11, 6, 10],
		[1, -6, 14],
	];
	const draw = () => {
		const paint = radial(light, mix(light, shade, 0.6), { x: 0.4, y: 0.3, radius: 0.75 });
		const cloud = outlined(
			each(curls, ([x, y, size]) => dot(x, y, size, paint)),
			1.4,
			darker(shade, 0.12),
		);
		// The opacity is on the whole group, so the overlapping circles do not show through each
		// other.
		return `<g opacity=".9">${cloud}</g>`;
	};
	return { size: [54, 48], origin: [27, 25], draw };
}

function spark(): string {
	// Control points only 2.5 from the axes pull the sides inwards between the four tips. The tips
	// at 20 stay 2 units inside the picture's edge.
	const star = "M0 -20Q2.5 -2.5 20 0Q2.5 2.5 0 20Q-2.5 2.5 -20 0Q-2.5 -2.5 0 -20Z";
	return `<g opacity=".35">${dot(0, 0, 12, "#fff3a0")}</g>${area(star, "#fffbe0")}`;
}
