import type { Page } from "playwright-core";

/** Taps places all over the screen, row by row. */
export async function tapEverywhere(page: Page): Promise<void> {
	for (let y = 10; y < 667; y += 30) {
		const row = Array.from({ length: 12 }, (_, i) => page.touchscreen.tap(15 + 30 * i, y));
		await Promise.all(row);
	}
}
