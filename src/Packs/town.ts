/** Prefabs of the town and its first windows. `content.ts` must contain the same list of paths. */
export const files = import.meta.glob(
	[
		"/assets/resources/Games/{Container,Role}/**/*.prefab.tsx",
		"/assets/resources/Prefabs/Game/*.prefab.tsx",
		"/assets/resources/WindowItems/hud/*.prefab.tsx",
		"/assets/resources/Windows/Win{GameCG,Hud,Top}.prefab.tsx",
	],
	{ eager: true },
);
