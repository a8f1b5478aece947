import { type Art, PALETTE, type Picture } from "../../Kit";
import { firework } from "./firework";

const FRAMES = 7;

/**
 * Short films of fireworks. Each picture shows one moment. The clips in `Motions.art.ts` play the pictures one after
 * another.
 */
export default {
	group: "Effects",
	pictures: {
		...film("firework_red", [PALETTE.red, PALETTE.gold, PALETTE.pink]),
		...film("firework_blue", [PALETTE.blue, PALETTE.teal, PALETTE.purple]),
	},
} satisfies Art;

/**
 * Returns the pictures of a film, for example "Images/UI/Effect/firework_red_1" to "Images/UI/Effect/firework_red_7".
 */
function film(name: string, colours: string[]): Record<string, Picture> {
	return Object.fromEntries(
		Array.from({ length: FRAMES }, (_, i): [string, Picture] => [
			`Images/UI/Effect/${name}_${i + 1}`,
			{ size: [260, 260], origin: [130, 130], density: 1, draw: () => firework((i + 0.6) / FRAMES, colours) },
		]),
	);
}
