import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

test("a promise that fails and that nobody awaits is logged with its error, and frames go on", async () => {
	await onPage("tests/page/pages/drawing.html", async (page) => {
		await page.evaluate(() => window.drawn);
		const line = page.waitForEvent("console", (one) => one.text().includes("left alone"));
		await page.evaluate(() => {
			setTimeout(async () => Promise.reject(new Error("left alone")));
		});
		expect((await line).text()).toContain("[Engine] a promise that nobody awaits failed:");
		await page.evaluate(() => window.change());
	});
});
