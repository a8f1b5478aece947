/** Assets and code that the engine can load. `src/content.ts` holds the content of the game. */
export interface Content {
	/** Names of the bundles that have a manifest. The asset build (`tools/assets.ts`) writes the manifests. */
	art: readonly string[];
	/** Functions that load and run the code bundles, by bundle name. */
	code: Record<string, () => Promise<unknown>>;
	/**
	 * Functions that load the prefabs and JSON files, by file path. Example:
	 * "/assets/resources/Windows/WinShop.prefab.tsx".
	 */
	modules: Record<string, () => Promise<unknown>>;
}

export const NO_CONTENT: Content = { art: [], code: {}, modules: {} };
