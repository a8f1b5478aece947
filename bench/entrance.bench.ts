import type { Page } from "playwright-core";
import { onPage } from "../tools/Browser/onPage";
import type { Row } from "./Row";
import { medianOf } from "./timeOf";

const OPENINGS = 5;
const LATENCY = 100;
/** Nobody finds the button sooner. */
const GLANCE = 500;
/** In points of the page. */
const START_BUTTON = { x: 125, y: 580 };

/** What a new player waits for after the first tap. */
export default function measureEntrance(): Promise<Row[]> {
	return onPage("bench/pages/launch.html", async (page) => {
		await moveAway(page);
		await page.addInitScript(() => localStorage.clear()); // whoever has been here before needs no tap
		const times: number[] = [];
		while (times.length < OPENINGS) times.push(await timeToEnter(page));
		const what = `From the first tap to the town, ${LATENCY} ms from the server`;
		return [{ what, figure: medianOf(times), unit: "ms", atMost: 1500 }];
	});
}

/** From now on every request takes its time, and nothing is there from the last opening. */
async function moveAway(page: Page): Promise<void> {
	const network = await page.context().newCDPSession(page);
	const speed = { downloadThroughput: -1, uploadThroughput: -1 };
	await network.send("Network.enable");
	await network.send("Network.setCacheDisabled", { cacheDisabled: true });
	await network.send("Network.emulateNetworkConditions", { offline: false, latency: LATENCY, ...speed });
}

async function timeToEnter(page: Page): Promise<number> {
	await page.reload();
	await page.waitForFunction(() => window.hasButton?.());
	await page.waitForTimeout(GLANCE);
	await page.touchscreen.tap(START_BUTTON.x, START_BUTTON.y);
	return page.evaluate(() => window.entered);
}
