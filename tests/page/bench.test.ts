import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

test("benchmarks read their figures from a page of their own", async () => {
	expect(await onPage("bench/pages/empty.html", (page) => page.evaluate(() => window.opened))).toBeGreaterThan(0);
});
