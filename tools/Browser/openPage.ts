import { chromium, type Page } from "playwright-core";
import { findChromium } from "./findChromium";

/** Browser flags that switch off features which can fail on a test machine. */
const FLAGS = ["--disable-gpu", "--disable-quic"];

/**
 * Longest time to wait for something on the page, in milliseconds. Pages are very slow without a graphics card, and while
 * other programs run. Must be shorter than the time limit of the page tests, so that the error says what was missing.
 */
const PATIENCE = 240_000;

/** Simulated phone. Its screen has 750 × 1334 pixels, the size that the game was designed for. */
const PHONE = { viewport: { width: 375, height: 667 }, deviceScaleFactor: 2, hasTouch: true, isMobile: true };

export interface OpenPage {
	page: Page;
	/** Errors that the page has reported so far. */
	errors: string[];
	close(): Promise<void>;
}

/**
 * Opens a page in a new browser that simulates a phone. `site` is the page's address. `storage` is the initial content
 * of the page's local storage.
 */
export async function openPage(
	site: string | Promise<string>,
	storage: Record<string, string> = {},
): Promise<OpenPage> {
	const starting = chromium.launch({ executablePath: findChromium(), args: FLAGS });
	const [browser, address] = await Promise.all([starting, site]);
	const localStorage = Object.entries(storage).map(([name, value]) => ({ name, value }));
	const origins = [{ origin: new URL(address).origin, localStorage }];
	const page = await browser.newPage({ ...PHONE, storageState: { cookies: [], origins } });
	const errors: string[] = [];
	page.on("pageerror", (error) => errors.push(String(error)));
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
	page.setDefaultTimeout(PATIENCE);
	page.setDefaultNavigationTimeout(0); // The server may answer only after the game is built, which can take long.
	const answer = await page.goto(address);
	if (!answer?.ok()) throw new Error(`${address} did not open: ${await page.innerText("body")}`);

	return { page, errors, close: () => browser.close() };
}
