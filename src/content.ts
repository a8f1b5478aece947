import type { Content } from "@/Engine/Assets/Content";

/** The launch window comes first in any case, so it needs no request of its own. */
const launch = Object.entries(import.meta.glob("/assets/main_resources/**/*.prefab.tsx", { eager: true }));

/** All that the game brings along, each part as a module of its own that loads when it is asked for. */
export const content: Content = {
	art: ["main_resources", "resources"],
	code: {
		Datas: () => import("@/Datas/JsonReader"),
		Logics: () => import("@/Logics/Logics"),
	},
	modules: {
		...import.meta.glob(["/assets/**/*.prefab.tsx", "/assets/**/*.json", "!/assets/main_resources/**"]),
		...Object.fromEntries(launch.map(([path, module]) => [path, async () => module])),
	},
};
