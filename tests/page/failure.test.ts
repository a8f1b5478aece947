/*
 * Lets a promise fail on a running page, and checks both the logged line and that frames still
 * follow.
 */
import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

test("a promise that fails without a handler: the error is logged, and the game goes on", async () => {
	await onPage("tests/page/pages/drawing.html", async (page) => {
		await page.evaluate(() => window.drawn);
		// Listens before the error is caused, because a message logged earlier would be missed.
		const line = page.waitForEvent("console", (one) => one.text().includes("an error without a handler"));
		await page.evaluate(() => {
			// The timer detaches the promise from `evaluate`, which would otherwise receive the
			// failure itself.
			setTimeout(async () => Promise.reject(new Error("an error without a handler")));
		});
		expect((await line).text()).toContain("[Engine] a promise without a handler failed:");
		// Resolves only after further frames, so a stopped game would never get past this line.
		await page.evaluate(() => window.change());
	});
});
