import { chromium, type Page } from "playwright-core";
import { findChromium } from "./findChromium";

/** What the machine's network may refuse or its graphics lack; Playwright adds the rest. */
const FLAGS = ["--disable-gpu", "--disable-quic"];

/** As large as the game's design, in points. */
const PHONE = { viewport: { width: 375, height: 667 }, deviceScaleFactor: 2, hasTouch: true, isMobile: true };

export interface OpenPage {
	page: Page;
	/** Whatever went wrong on the page so far. */
	errors: string[];
	close(): Promise<void>;
}

/**
 * Opens a page on a phone's screen, in a browser of its own, whose local storage holds these texts.
 * Where the page's address is still to come, the browser starts meanwhile.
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
	page.setDefaultNavigationTimeout(0); // the game may still be being built
	const answer = await page.goto(address);
	if (!answer?.ok()) throw new Error(`${address} did not open: ${await page.innerText("body")}`);

	return { page, errors, close: () => browser.close() };
}
