/** Assets and code that the engine can load. `src/content.ts` holds the content of the game. */
export interface Content {
	/** Names of the bundles that the art build creates. Each of these bundles has a manifest. */
	art: readonly string[];
	/**
	 * Functions that load the code bundles, by bundle name. Loading a code bundle runs its entry module, whose decorators
	 * register classes.
	 */
	code: Record<string, () => Promise<unknown>>;
	/**
	 * Functions that load the prefabs and JSON files, by file path. Example of a path:
	 * "/assets/resources/Windows/WinShop.prefab.tsx".
	 */
	modules: Record<string, () => Promise<unknown>>;
}

export const NO_CONTENT: Content = { art: [], code: {}, modules: {} };
