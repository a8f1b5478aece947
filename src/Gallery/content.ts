import type { Content } from "@/Engine/Assets/Content";

const own = Object.entries(import.meta.glob("./resources/**/*.prefab.tsx"));

/** All that the game has, and the gallery's own pages as if they were in its bundles. */
export const content: Content = {
	art: ["main_resources", "resources"],
	code: {},
	modules: {
		...import.meta.glob(["/assets/**/*.prefab.tsx", "/assets/**/*.json"]),
		...Object.fromEntries(own.map(([path, load]) => [path.replace("./", "/assets/"), load])),
	},
};
