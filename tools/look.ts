import { mkdirSync } from "node:fs";
import buildAssets from "./assets";
import { onPage } from "./Browser/onPage";

/** Writes a picture of a window as players see it on a phone: `npm run tool tools/look.ts WinBuildUnlock '{"buildTid":3}'`. */
export default async function look([key, data = ""]: string[]): Promise<void> {
	const file = `.built/sheets/${key}.png`;
	mkdirSync(".built/sheets", { recursive: true });
	await buildAssets();
	const window = new URLSearchParams({ window: key, data });
	await onPage(`gallery.html?${window}`, async (page, errors) => {
		await page.waitForSelector(`body[data-window=${key}]`, { timeout: 60_000, state: "attached" });
		await page.waitForFunction(hasLoadedAll);
		await page.screenshot({ path: file });
		console.log([...errors, `${key} is on ${file}`].join("\n"));
	});
}

/** No file has come for a while. */
function hasLoadedAll(): boolean {
	const ends = performance
		.getEntriesByType("resource")
		.map((entry) => (entry as PerformanceResourceTiming).responseEnd);
	return performance.now() > Math.max(...ends) + 300;
}
