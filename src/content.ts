import type { Content } from "@/Engine/Assets/Content";

type Modules = Content["modules"];

/** The launch window comes first in any case, so it needs no request of its own. */
const launch = Object.entries(import.meta.glob("/assets/main_resources/**/*.prefab.tsx", { eager: true }));

const tables = import.meta.glob("/assets/jsons/*.json");
const town = import.meta.glob([
	"/assets/resources/Games/{Container,Role}/**/*.prefab.tsx",
	"/assets/resources/Prefabs/Game/*.prefab.tsx",
	"/assets/resources/WindowItems/hud/*.prefab.tsx",
	"/assets/resources/Windows/Win{GameCG,Hud,Top}.prefab.tsx",
]);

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
		...packed(tables, () => import("./Packs/tables")),
		...packed(town, () => import("./Packs/town")),
	},
};

/** What is needed at the same time comes in one file. One by one, each would wait for the network. */
function packed(parts: Modules, load: () => Promise<{ files: Record<string, unknown> }>): Modules {
	return Object.fromEntries(
		Object.entries(parts).map(([path, alone]) => [path, async () => (await load()).files[path] ?? alone()]),
	);
}
