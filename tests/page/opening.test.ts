/*
 * Starts the built game as a new player, again as a returning player, and once without WebGL. The
 * first two starts are followed only by the colours of single pixels: a violet sky means the
 * launch window, and its disappearance means the town.
 */
import type { Page } from "playwright-core";
import sharp from "sharp";
import { expect, inject, test } from "vitest";
import { openPage } from "../../tools/Browser/openPage";

/** Places on the page, in CSS pixels. */
const SKY = { x: 187, y: 25 };
const START_BUTTON = { x: 125, y: 580 };
/** Button that skips the cartoon of the first start. */
const SKIP_BUTTON = { x: 343, y: 21 };

test("the built game: a new player enters the town with the start button, and returns without it", async () => {
	const { page, errors, close } = await openPage(inject("game"));
	await expect.poll(() => isNight(page)).toBe(true);
	await expect.poll(() => hasStartButton(page)).toBe(true);
	await page.touchscreen.tap(START_BUTTON.x, START_BUTTON.y);
	await untilInTown(page);

	await page.reload();
	// Waits for the launch window first, because a page that is still blank is not violet either
	// and would already count as the town.
	await expect.poll(() => isNight(page)).toBe(true);
	await untilInTown(page);
	expect(errors).toEqual([]);
	await close();
});

test("the browser has no WebGL: the page tells the player why the game cannot start", async () => {
	const { page, close } = await openPage(inject("game"));
	// An init script runs only in pages loaded after it was added, so the reload below is needed
	// for it to take effect.
	await page.addInitScript(() => {
		HTMLCanvasElement.prototype.getContext = () => null;
	});
	await page.reload();
	await expect.poll(() => page.innerText("#game")).toContain("WebGL");
	await close();
});

async function untilInTown(page: Page): Promise<void> {
	// Taps before it looks, so the cartoon is skipped whenever it appears; taps go on until the
	// sky is no longer violet.
	const skip = async () => {
		await page.touchscreen.tap(SKIP_BUTTON.x, SKIP_BUTTON.y);
		return isNight(page);
	};
	await expect.poll(skip).toBe(false);
}

/** Returns whether the page shows a violet night sky, as the launch window does. */
async function isNight(page: Page): Promise<boolean> {
	const [red, green, blue] = await colourAt(page, SKY);
	return blue > 100 && blue > red && red > green;
}

async function hasStartButton(page: Page): Promise<boolean> {
	const [red, green, blue] = await colourAt(page, START_BUTTON);
	// Accepts orange and yellow tones. White fails, because its blue part is 255.
	return red > 220 && green > 150 && blue < 130;
}

async function colourAt(page: Page, point: { x: number; y: number }): Promise<Buffer> {
	const picture = await page.screenshot({ clip: { ...point, width: 1, height: 1 } });
	// The raw bytes begin with red, green and blue of the first pixel; the callers ignore whatever
	// follows.
	return sharp(picture).raw().toBuffer();
}
