/*
 * Measures the peak of one tone and of twenty equal tones after the mixer.
 */
import { expect, test } from "vitest";
import { onPage } from "../../tools/Browser/onPage";

test("one sound keeps its volume, and many sounds at the same time are not too loud for a speaker", async () => {
	const [one, many] = await onPage("tests/page/pages/mixing.html", (page) =>
		page.evaluate(() => Promise.all([window.loudest(1), window.loudest(20)])),
	);
	// The second argument, 1, accepts differences below 0.05.
	expect(one).toBeCloseTo(0.75, 1);
	// Twenty peaks of 0.75 would simply add up to 15.
	expect(many).toBeLessThan(1);
});
