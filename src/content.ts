import type { Content } from "@/Engine/Assets/Content";

/** All that the game brings along, each part as a module of its own that loads when it is asked for. */
export const content: Content = {
	art: ["main_resources", "resources"],
	code: {
		Datas: () => import("@/Datas/JsonReader"),
		Logics: () => import("@/Logics/Logics"),
	},
	modules: import.meta.glob(["/assets/**/*.prefab.tsx", "/assets/**/*.json"]),
};
