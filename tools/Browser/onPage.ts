import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { build, preview } from "vite";
import { openPage } from "./openPage";

/**
 * Opens a page as players get it, built and served, and answers what the caller reads there. `errors` grows with what goes wrong.
 * "index.html" is the game; pages of our own lie in `bench/pages/` and `tests/page/pages/`. `storage`: what the browser has kept from earlier.
 */
export async function onPage<T>(
	file: string,
	read: (page: Page, errors: string[]) => Promise<T>,
	storage: Record<string, string> = {},
): Promise<T> {
	const outDir = mkdtempSync(join(tmpdir(), "page-"));
	const [input] = file.split("?");
	const building = build({ logLevel: "error", build: { outDir, emptyOutDir: true, rolldownOptions: { input } } });
	const serving = building.then(() => preview({ build: { outDir }, preview: { port: 0 } }));
	try {
		const { page, errors, close } = await openPage(
			serving.then(({ resolvedUrls }) => `${resolvedUrls?.local[0]}${file}`),
			storage,
		);
		return await read(page, errors).finally(close);
	} finally {
		await (await serving).close();
		rmSync(outDir, { recursive: true });
	}
}
