import type { Page } from "playwright-core";
import { onPage } from "../tools/Browser/onPage";
import type { Row } from "./Row";
import { medianOf } from "./timeOf";

const OPENINGS = 15;

export default function measureLaunch(): Promise<Row[]> {
	return onPage("bench/pages/empty.html", (empty) => onPage("bench/pages/launch.html", (game) => compare(empty, game)));
}

/** Opens the two pages in turns, so that slow moments of the machine affect both. */
async function compare(empty: Page, game: Page): Promise<Row[]> {
	const times: number[][] = [[], []];
	for (let i = 0; i < OPENINGS; i++) {
		for (const [index, page] of [empty, game].entries()) times[index].push(await timeToOpen(page));
	}
	const [least, launch] = times.map(medianOf);
	const peer = { name: "empty PixiJS page", figure: least };
	return [
		{ what: "From opening the page to the launch window", figure: launch, unit: "ms", peer, atMost: 1.6 },
		{ what: "Code before the launch window, compressed", figure: await codeSize(game), unit: "KB", atMost: 300 },
	];
}

/**
 * Opens the page again, and returns how long this takes, in milliseconds. Empties the tab first, because drawing the
 * old page would delay the new page.
 */
async function timeToOpen(page: Page): Promise<number> {
	const address = page.url();
	await page.goto("about:blank");
	await page.goto(address);
	const time = await opened(page);
	await page.waitForTimeout(200);
	return time;
}

async function opened(page: Page): Promise<number> {
	const time = await page.waitForFunction(() => window.opened);
	return (await time.jsonValue()) as number;
}

async function codeSize(page: Page): Promise<number> {
	await opened(page);
	return page.evaluate(async () => {
		let bytes = 0;
		for (const file of window.loadedCode) {
			const code = (await fetch(file)).body as ReadableStream<BufferSource>;
			const compressed = new Response(code.pipeThrough(new CompressionStream("gzip")));
			bytes += (await compressed.arrayBuffer()).byteLength;
		}
		return bytes / 1024;
	});
}
