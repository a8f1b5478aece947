/** What the game brings along as modules. The page and the tests hand the same to the engine. */
export interface Content {
	/** The bundles that the art build makes, each with a manifest. */
	art: readonly string[];
	/** Code bundles by name: loading one runs its entry module, whose decorators register classes. */
	code: Record<string, () => Promise<unknown>>;
	/** Prefabs and JSON data by file path: "/assets/resources/Windows/WinShop.prefab.tsx". */
	modules: Record<string, () => Promise<unknown>>;
}

export const NO_CONTENT: Content = { art: [], code: {}, modules: {} };
