/*
 * Opens one gallery window, named with its data in the query string, and expects no errors once
 * the body has its `data-window` attribute.
 */
import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

test("the gallery opens a window without errors", async () => {
	const window = new URLSearchParams({ window: "WinBuildUnlock", data: '{"buildTid":8}' });
	await onPage(`gallery.html?${window}`, async (page, errors) => {
		await page.waitForSelector("body[data-window]", { state: "attached" });
		expect(errors).toEqual([]);
	});
});
