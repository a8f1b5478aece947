import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { build, preview } from "vite";
import { openPage } from "./openPage";

/**
 * Builds a page such as "gallery.html?window=WinHud", and opens the page in a browser. Returns the result of `read`.
 * `storage` is the initial content of the page's local storage.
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
