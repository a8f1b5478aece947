import type { Page } from "playwright-core";
import sharp from "sharp";
import { expect, inject, test } from "vitest";
import { openPage } from "../../tools/Browser/openPage";

/** In points of the page, which are half as many as the design has. */
const SKY = { x: 187, y: 25 };
const START_BUTTON = { x: 125, y: 580 };

test("a new player's first minute in the built game, and the second visit", async () => {
	const { page, errors, close } = await openPage(inject("game"));
	await expect.poll(() => isNight(page)).toBe(true);
	await expect.poll(() => hasStartButton(page)).toBe(true);
	await page.touchscreen.tap(START_BUTTON.x, START_BUTTON.y);
	await expect.poll(() => isNight(page)).toBe(false);

	await page.reload();
	await expect.poll(() => isNight(page)).toBe(true);
	await expect.poll(() => isNight(page)).toBe(false);
	expect(errors).toEqual([]);
	await close();
});

/** Only the launch window has a violet sky. */
async function isNight(page: Page): Promise<boolean> {
	const [red, green, blue] = await colourAt(page, SKY);
	return blue > 100 && blue > red && red > green;
}

async function hasStartButton(page: Page): Promise<boolean> {
	const [red, green, blue] = await colourAt(page, START_BUTTON);
	return red > 220 && green > 150 && blue < 130;
}

async function colourAt(page: Page, point: { x: number; y: number }): Promise<Buffer> {
	const picture = await page.screenshot({ clip: { ...point, width: 1, height: 1 } });
	return sharp(picture).raw().toBuffer();
}
