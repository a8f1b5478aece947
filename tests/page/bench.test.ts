/*
 * Opens the empty benchmark page and expects the number in `window.opened` to be above zero.
 */
import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

test("the page of a benchmark opens, and returns its figure", async () => {
	expect(await onPage("bench/pages/empty.html", (page) => page.evaluate(() => window.opened))).toBeGreaterThan(0);
});
