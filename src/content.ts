import type { Content } from "@/Engine/Assets/Content";

type Modules = Content["modules"];

/** Prefabs of the launch window. They are part of the first download, because the game opens this window first. */
const launch = Object.entries(import.meta.glob("/assets/main_resources/**/*.prefab.tsx", { eager: true }));

const tables = import.meta.glob("/assets/jsons/*.json");
const town = import.meta.glob([
	"/assets/resources/Games/{Container,Role}/**/*.prefab.tsx",
	"/assets/resources/Prefabs/Game/*.prefab.tsx",
	"/assets/resources/WindowItems/hud/*.prefab.tsx",
	"/assets/resources/Windows/Win{GameCG,Hud,Top}.prefab.tsx",
]);

/** Assets and code of the game. Most of them are loaded only when the game needs them. */
export const content: Content = {
	art: ["main_resources", "resources"],
	code: {
		Datas: () => import("@/Datas/JsonReader"),
		Logics: () => import("@/Logics/Logics"),
	},
	modules: {
		...import.meta.glob(["/assets/**/*.prefab.tsx", "/assets/**/*.json", "!/assets/main_resources/**"]),
		...Object.fromEntries(launch.map(([path, module]) => [path, async () => module])),
		...loadTogether(tables, () => import("./Packs/tables")),
		...loadTogether(town, () => import("./Packs/town")),
	},
};

/**
 * Makes these modules load together from one pack (`src/Packs`), because a separate request for each module would take
 * longer. A module that is missing in the pack is loaded alone.
 */
function loadTogether(parts: Modules, load: () => Promise<{ files: Record<string, unknown> }>): Modules {
	return Object.fromEntries(
		Object.entries(parts).map(([path, loadAlone]) => [path, async () => (await load()).files[path] ?? loadAlone()]),
	);
}
