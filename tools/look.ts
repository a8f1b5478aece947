import { mkdirSync } from "node:fs";
import type { Page } from "playwright-core";
import sharp from "sharp";
import buildAssets from "./assets";
import { onPage } from "./Browser/onPage";

const FOLDER = ".looks";
const COLUMNS = 6;
/** Space between the windows on the sheet, in pixels. */
const GAP = 10;
const SIZE = /^\d+x\d+$/;

/**
 * Saves a picture of each named window in `.looks/`, or of all windows if no name is given:
 * `npm run tool tools/look.ts 390x844 WinShop WinBuildUnlock '{"buildTid":3}'`
 * The screen size is optional. JSON after a name is the data for that window.
 */
export default async function look(words: string[]): Promise<void> {
	const [width, height] = (SIZE.test(words[0]) ? (words.shift() as string) : "375x667").split("x").map(Number);
	mkdirSync(FOLDER, { recursive: true });
	await buildAssets();
	await onPage("gallery.html?window=WinHud", async (page, errors) => {
		await page.setViewportSize({ width, height });
		await page.waitForSelector("body[data-window]", { timeout: 0, state: "attached" });
		const files: string[] = [];
		for (const { key, data } of words.length > 0 ? windowsIn(words) : await allWindows(page)) {
			await page.evaluate(([name, value]) => window.showWindow(name, value), [key, data] as const);
			files.push(await takePicture(page, key));
		}
		if (words.length === 0) files.unshift(await drawSheet(files, width, height));
		console.log([...errors, ...files].join("\n"));
	});
}

function windowsIn(words: string[]): { key: string; data?: unknown }[] {
	const windows: { key: string; data?: unknown }[] = [];
	for (const word of words) {
		if (/^Win\w+$/.test(word)) windows.push({ key: word });
		else Object.assign(windows.at(-1) ?? {}, { data: JSON.parse(word) });
	}
	return windows;
}

async function allWindows(page: Page): Promise<{ key: string; data?: unknown }[]> {
	return (await page.evaluate(() => window.windowKeys())).map((key) => ({ key }));
}

async function takePicture(page: Page, key: string): Promise<string> {
	await page.waitForTimeout(1500); // Pictures must load first, and opening animations must end.
	const path = `${FOLDER}/${key}.png`;
	await page.screenshot({ path });
	return path;
}

async function drawSheet(files: string[], width: number, height: number): Promise<string> {
	const place = (index: number) => ({
		left: (index % COLUMNS) * (width + GAP),
		top: Math.floor(index / COLUMNS) * (height + GAP),
	});
	// The saved pictures are twice as wide and twice as high as their places on the sheet.
	const pictures = files.map(async (file, index) => ({
		input: await sharp(file).resize(width, height).toBuffer(),
		...place(index),
	}));
	const size = {
		width: Math.min(files.length, COLUMNS) * (width + GAP),
		height: Math.ceil(files.length / COLUMNS) * (height + GAP),
	};
	const path = `${FOLDER}/windows.png`;
	await sharp({ create: { ...size, channels: 3, background: "#2b2b2b" } })
		.composite(await Promise.all(pictures))
		.toFile(path);
	return path;
}
