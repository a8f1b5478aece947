/** What the town begins with: its places, the bodies of its heroes, and what covers it. `content.ts` has the same list. */
export const files = import.meta.glob(
	[
		"/assets/resources/Games/{Container,Role}/**/*.prefab.tsx",
		"/assets/resources/Prefabs/Game/*.prefab.tsx",
		"/assets/resources/WindowItems/hud/*.prefab.tsx",
		"/assets/resources/Windows/Win{GameCG,Hud,Top}.prefab.tsx",
	],
	{ eager: true },
);
