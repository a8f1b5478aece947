import type { Content } from "@/Engine/Assets/Content";
import { content as game } from "../content";

const own = Object.entries(import.meta.glob("./resources/**/*.prefab.tsx"));

/** All that the game has, and the gallery's own pages as if they were in its bundles. */
export const content: Content = {
	...game,
	modules: {
		...game.modules,
		...Object.fromEntries(own.map(([path, load]) => [path.replace("./", "/assets/"), load])),
	},
};
