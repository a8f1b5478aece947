import type { Browser, Page } from "playwright-core";
import { onPage } from "../tools/Browser/onPage";
import type { Row } from "./Row";
import { medianOf } from "./timeOf";

const PAGE = "bench/pages/sprites.html";
const WARM_UP = 60;
const ROUNDS = 20;

/**
 * Compares the engine with bare PixiJS. Each has its own page, because on the same page they could slow each other
 * down.
 */
export default async function measureSprites(): Promise<Row[]> {
	const [engine, bare] = await onPage(PAGE, async (page) => {
		const other = await (page.context().browser() as Browser).newPage();
		await other.goto(`${page.url()}#bare`);
		return inTurns([page, other]);
	});
	const what = "10,000 moving sprites through nodes and components";
	return [{ what, figure: engine, unit: "ms", peer: { name: "bare PixiJS", figure: bare }, atMost: 1.3 }];
}

/**
 * Returns the median frame time of each page, in milliseconds. The pages run in turns, so that slow moments of the
 * machine affect all of them.
 */
async function inTurns(pages: Page[]): Promise<number[]> {
	const times = pages.map((): number[] => []);
	for (let round = 0; round < ROUNDS; round++) {
		for (const [index, page] of pages.entries()) {
			await page.bringToFront();
			const frames = await page.evaluate((count) => window.timeFrames(count), WARM_UP);
			if (round > 0) times[index].push(...frames);
		}
	}
	return times.map(medianOf);
}
