import { mkdirSync } from "node:fs";
import type { Page } from "playwright-core";
import sharp from "sharp";
import buildAssets from "./assets";
import { onPage } from "./Browser/onPage";

const FOLDER = ".looks";
const COLUMNS = 6;
/** On the sheet, where each window is half as large as on the picture of its own beside it. */
const GAP = 10;
const SIZE = /^\d+x\d+$/;

/**
 * Pictures of windows as players see them: `npm run tool tools/look.ts WinShop WinBuildUnlock '{"buildTid":3}'`. A window may
 * be followed by what it opens with. Without names it is all windows, on one sheet too. The screen's size in points may
 * stand first: `... 390x844 WinShop`.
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
			files.push(await photograph(page, key));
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

async function photograph(page: Page, key: string): Promise<string> {
	await page.waitForTimeout(1500); // pictures come, and what moves has found its place
	const path = `${FOLDER}/${key}.png`;
	await page.screenshot({ path });
	return path;
}

async function drawSheet(files: string[], width: number, height: number): Promise<string> {
	const place = (index: number) => ({
		left: (index % COLUMNS) * (width + GAP),
		top: Math.floor(index / COLUMNS) * (height + GAP),
	});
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
