import type { Content } from "@/Engine/Assets/Content";
import { content as game } from "../content";

const own = Object.entries(import.meta.glob("./resources/**/*.prefab.tsx"));

/** Assets of the game, and the gallery's own pages as additional assets. */
export const content: Content = {
	...game,
	modules: {
		...game.modules,
		...Object.fromEntries(own.map(([path, load]) => [path.replace("./", "/assets/"), load])),
	},
};
