import { expect, inject, test } from "vitest";
import { openPage } from "../../tools/Browser/openPage";

test("the built game opens on a phone without an error", async () => {
	const { page, errors, close } = await openPage(inject("game"));
	await page.locator("#game canvas").waitFor();
	expect(errors).toEqual([]);
	await close();
});
