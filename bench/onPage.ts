import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { build, preview } from "vite";
import { openPage } from "../tools/Browser/openPage";

/**
 * Opens a page as players get it, built and served, and answers what the caller reads there.
 * Pages of our own lie in `bench/pages/`; "index.html" is the game.
 */
export async function onPage<T>(file: string, read: (page: Page) => Promise<T>): Promise<T> {
	const outDir = mkdtempSync(join(tmpdir(), "bench-"));
	await build({ logLevel: "error", build: { outDir, emptyOutDir: true, rolldownOptions: { input: file } } });
	const server = await preview({ build: { outDir }, preview: { port: 0 } });
	try {
		const { page, close } = await openPage(`${server.resolvedUrls?.local[0]}${file}`);
		return await read(page).finally(close);
	} finally {
		await server.close();
		rmSync(outDir, { recursive: true });
	}
}
