import type { Page } from "playwright-core";
import { busySave } from "../tests/busySave";
import { grownSave } from "../tests/grownSave";
import { RETURNING, storedTexts } from "../tests/storedTexts";
import { onPage } from "../tools/Browser/onPage";
import type { Row } from "./Row";

/** Assumption: a phone's processor is this many times slower than the processor of this machine. */
const PHONE_SLOWDOWN = 4;
const WORKERS = 192;
const MEASURED_TWICE = 8;

/** Measures the memory of the textures, and how long scripts run when windows open or scroll. */
export default function measureWindows(): Promise<Row[]> {
	const save = busySave();
	const idle = Object.entries(grownSave().workersInfo?.workers ?? {}).slice(0, WORKERS);
	const all = Object.fromEntries(idle.map(([id, worker]) => [id, { ...worker, storeId: 0 }]));
	const workersInfo = { workers: { ...all, ...save.workersInfo?.workers } };
	const texts = storedTexts({ ...RETURNING, ...save, workersInfo });
	return onPage("bench/pages/windows.html", readPage, texts);
}

async function readPage(page: Page): Promise<Row[]> {
	await page.waitForFunction(() => window.listWindows);
	const keys = await page.evaluate(() => window.listWindows());
	const textures = await page.evaluate(() => window.textureMegabytes());
	const scrolling = PHONE_SLOWDOWN * (await page.evaluate(() => window.timeScrolling()));
	const timeOpening = async (key: string) =>
		PHONE_SLOWDOWN * (await page.evaluate((one) => window.timeOpening(one), key));
	const openings: { key: string; time: number }[] = [];
	for (const key of keys) openings.push({ key, time: await timeOpening(key) });
	const bySlowness = () => openings.sort((a, b) => b.time - a.time);
	// Measures the slowest windows again, because other programs may have delayed them.
	for (const opening of bySlowness().slice(0, MEASURED_TWICE)) {
		opening.time = Math.min(opening.time, await timeOpening(opening.key));
	}
	const [{ key, time }] = bySlowness();
	const slower = `on a processor ${PHONE_SLOWDOWN} times slower: the longest frame`;
	return [
		{ what: "Textures of a full town, 750 pixels wide", figure: textures, unit: "MB", atMost: 90 },
		{ what: `Scrolling through ${WORKERS} workers, ${slower}`, figure: scrolling, unit: "ms", atMost: 16 },
		{ what: `Opening any window again, ${slower} (${key})`, figure: time, unit: "ms", atMost: 16 },
	];
}
