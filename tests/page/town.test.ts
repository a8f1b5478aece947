/*
 * Starts the game from a busy save and watches the gold in local storage, first untouched and then
 * after taps all over the screen. Growth shows up only once the game has saved, hence the polling.
 */
import type { Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import { openPage } from "../../tools/Browser/openPage";
import { busySave } from "../busySave";
import { GOLD } from "../ids";
import { RETURNING, storedTexts } from "../storedTexts";
import { tapEverywhere } from "./tapEverywhere";

test("a busy town earns gold, also after fast taps on the whole screen", async () => {
	const { page, errors, close } = await openPage(inject("game"), storedTexts({ ...RETURNING, ...busySave() }));
	const start = await goldOn(page);
	await expect.poll(() => goldOn(page)).toBeGreaterThan(start);

	await tapEverywhere(page);
	// Compares the gold only with the previous value, because the taps may still spend gold.
	let last = Number.POSITIVE_INFINITY;
	// The first call returns false, since nothing exceeds infinity. Readings of 500, 480 and 490
	// give false, false, true.
	const hasGrown = async () => {
		const before = last;
		last = await goldOn(page);
		return last > before;
	};
	await expect.poll(hasGrown).toBe(true);
	expect(errors).toEqual([]);
	await close();
});

/** Returns the player's saved gold. */
async function goldOn(page: Page): Promise<number> {
	const text = await page.evaluate(() => localStorage.getItem("qz__global"));
	// Throws if nothing has been saved yet; here the stored texts exist from the start.
	return JSON.parse(text as string).itemDict[GOLD];
}
