import type { Page } from "playwright-core";
import { onPage } from "../tools/Browser/onPage";
import type { Row } from "./Row";
import { medianOf } from "./timeOf";

const OPENINGS = 5;
/** Delay of each network request, in milliseconds. */
const LATENCY = 100;
/** Time that a player needs to find the start button, in milliseconds. */
const TIME_TO_FIND_BUTTON = 500;
/** Place of the start button, in CSS pixels. */
const START_BUTTON = { x: 125, y: 580 };

/** Measures how long a new player waits between the first tap and the town. */
export default function measureEntrance(): Promise<Row[]> {
	return onPage("bench/pages/launch.html", async (page) => {
		await slowDownNetwork(page);
		// Removes the save data, because a returning player enters the town without a tap.
		await page.addInitScript(() => localStorage.clear());
		const times: number[] = [];
		while (times.length < OPENINGS) times.push(await timeToEnter(page));
		const what = `From the first tap to the town, ${LATENCY} ms from the server`;
		return [{ what, figure: medianOf(times), unit: "ms", atMost: 1500 }];
	});
}

/** Delays each network request by `LATENCY`, and turns the browser's cache off. */
async function slowDownNetwork(page: Page): Promise<void> {
	const network = await page.context().newCDPSession(page);
	const speed = { downloadThroughput: -1, uploadThroughput: -1 };
	await network.send("Network.enable");
	await network.send("Network.setCacheDisabled", { cacheDisabled: true });
	await network.send("Network.emulateNetworkConditions", { offline: false, latency: LATENCY, ...speed });
}

async function timeToEnter(page: Page): Promise<number> {
	await page.reload();
	await page.waitForFunction(() => window.hasButton?.());
	await page.waitForTimeout(TIME_TO_FIND_BUTTON);
	await page.touchscreen.tap(START_BUTTON.x, START_BUTTON.y);
	return page.evaluate(() => window.entered);
}
