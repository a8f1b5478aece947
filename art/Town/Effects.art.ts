import { type Art, area, dot, icon, type Picture, radial } from "../Kit";
import { rising, twinkling } from "./endlessMovements";

/** Small endless movements over the buildings: smoke, embers and glitter. */
export default {
	group: "Town",
	pictures: {
		"Images/Map/Effect/smoke": puff("#ffffff", "#d9d3e6"),
		"Images/Map/Effect/magic": puff("#f4dcff", "#b98af0"),
		"Images/Map/Effect/ember": { size: [40, 40], origin: [20, 20], draw: () => icon("fire", { size: 36, outline: 0 }) },
		"Images/Map/Effect/spark": { size: [44, 44], origin: [22, 22], draw: spark },
	},
	skeletons: {
		"Games/Map/smoke": rising("Images/Map/Effect/smoke", { height: 120, sway: 18, seconds: 4 }),
		"Games/Map/magic": rising("Images/Map/Effect/magic", { height: 100, sway: 26, seconds: 3.4 }),
		"Games/Map/embers": rising("Images/Map/Effect/ember", { height: 80, sway: 34, seconds: 2.4 }),
		"Games/Map/sparks": twinkling("Images/Map/Effect/spark"),
	},
} satisfies Art;

function puff(light: string, shade: string): Picture {
	const paint = () => radial(light, shade, { x: 0.4, y: 0.35, radius: 0.7 });
	return { size: [48, 48], origin: [24, 24], draw: () => `<g opacity=".8">${dot(0, 0, 22, paint())}</g>` };
}

function spark(): string {
	const star = "M0 -20Q2.5 -2.5 20 0Q2.5 2.5 0 20Q-2.5 2.5 -20 0Q-2.5 -2.5 0 -20Z";
	return `<g opacity=".35">${dot(0, 0, 12, "#fff3a0")}</g>${area(star, "#fffbe0")}`;
}
