import { mkdirSync } from "node:fs";
import type { Page } from "playwright-core";
import sharp from "sharp";
import { createServer } from "vite";
import { EnumWindowType } from "../src/Datas/Enums/EnumWindowType";
import { busySave } from "../tests/busySave";
import { storedTexts } from "../tests/storedTexts";
import buildAssets from "./assets";
import { openPage } from "./Browser/openPage";

const FOLDER = ".built/sheets";
const COLUMNS = 6;
/** On the sheet, where each window is half as large as on the picture of its own beside it. */
const GAP = 10;
const SIZE = /^\d+x\d+$/;

/**
 * Every window over the same busy town, side by side: `npm run tool tools/windows.ts`. Names choose some: `... WinShop WinTip`.
 * A screen's size in points may stand before them: `... 390x844`.
 */
export default async function drawWindows(words: string[]): Promise<void> {
	const [width, height] = words
		.find((word) => SIZE.test(word))
		?.split("x")
		.map(Number) ?? [375, 667];
	const names = words.filter((word) => !SIZE.test(word));
	mkdirSync(FOLDER, { recursive: true });
	await buildAssets();
	const server = await createServer({ logLevel: "error", server: { port: 0, hmr: false, watch: null } });
	await server.listen();
	const save = storedTexts({ gameOptions: { uid: "", isNewPlayer: false }, ...busySave() });
	const { page, errors, close } = await openPage(`${server.resolvedUrls?.local[0]}`, save);
	try {
		await page.setViewportSize({ width, height });
		await townOf(page);
		const keys = names.length > 0 ? names : Object.values(EnumWindowType);
		const files: string[] = [];
		for (const key of keys) {
			if (!(await call<boolean>(page, "isRegistered", key))) continue;
			await call(page, "closeSamples");
			await call(page, "openSample", key);
			files.push(await photograph(page, key));
		}
		await drawSheet(files, width, height);
		console.log([...errors, `${files.length} windows are on ${FOLDER}/windows.png`].join("\n"));
	} finally {
		await close();
		await server.close();
	}
}

/** Calls an operation of the samples' module in the page. A function would reach the page with this tool's own imports. */
function call<Answer>(page: Page, operation: string, key?: string): Promise<Answer> {
	const code = `import("/src/Gallery/openSample.ts").then((samples) => samples.${operation}(${JSON.stringify(key)}))`;
	return page.evaluate(code) as Promise<Answer>;
}

async function townOf(page: Page): Promise<void> {
	while (!(await call<boolean>(page, "isTownOpen"))) await page.waitForTimeout(500);
}

async function photograph(page: Page, key: string): Promise<string> {
	await page.waitForTimeout(1500); // pictures come, and what moves has found its place
	const path = `${FOLDER}/${key}.png`;
	await page.screenshot({ path });
	return path;
}

async function drawSheet(files: string[], width: number, height: number): Promise<void> {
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
	await sharp({ create: { ...size, channels: 3, background: "#2b2b2b" } })
		.composite(await Promise.all(pictures))
		.toFile(`${FOLDER}/windows.png`);
}
