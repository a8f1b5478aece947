/*
 * Plays through the first guides by tapping fixed places, and follows the progress in the
 * browser's local storage. For each entry of `STEPS` in turn, the test taps until `stepsDone`
 * lists that step, and only then moves on. An entry that is out of order, or a place that has
 * moved, therefore ends in a timeout that names the step.
 */
import type { Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import { openPage } from "../../tools/Browser/openPage";
import { RETURNING, storedTexts } from "../storedTexts";

type Place = readonly [x: number, y: number];

/** Places to tap, in CSS pixels. The guide's texts continue after a tap anywhere, so `WORDS` can be any place. */
const WORDS: Place = [187, 450];
const TAVERN: Place = [64, 334];
const BUILD: Place = [188, 472];
const BELL: Place = [188, 623];
const TASK: Place = [184, 567];
const FIRST_BATCH: Place = [62, 282];
const SECOND_BATCH: Place = [125, 282];
const LOCK: Place = [188, 289];
const SEAT: Place = [162, 212];
const CLOSE: Place = [357, 80];
const SKILLS: Place = [309, 123];
const LEARN: Place = [306, 145];
const BESIDE: Place = [188, 614];
const AUTOMATIC: Place = [138, 211];
const SKIP: Place = [343, 21];
const HEROES: Place[] = [
	[65, 244],
	[188, 244],
	[311, 244],
];

/** Guide steps in their order, each with the places to tap. */
const STEPS: [step: number, ...places: Place[]][] = [
	[501001, SKIP],
	[502001, WORDS],
	[502002, TAVERN],
	[502003, BUILD],
	[502004, WORDS],
	[503001, TAVERN],
	[503002, FIRST_BATCH],
	[503003, SECOND_BATCH],
	[503004, LOCK],
	[503005, CLOSE],
	[504001, WORDS],
	[504002, BELL],
	[504003, WORDS],
	[504004, ...HEROES],
	[504005, WORDS],
	[505001, TASK],
	[506001, TASK],
	[506002, SEAT],
	[506003, CLOSE],
	[506004, TASK],
	[506005, TASK],
	[506006, SKILLS],
	[506007, LEARN],
	[506008, BESIDE],
	[506009, FIRST_BATCH, AUTOMATIC],
	[506010, WORDS],
];

test("a new player taps only where the guide points, and finishes the first guides", async () => {
	const { page, errors, close } = await openPage(inject("game"), storedTexts(RETURNING));
	for (const [step, ...places] of STEPS) {
		let taps = 0;
		// Taps first and reads the record afterwards, so each step gets at least one tap. Taps
		// repeat every 400 ms, because a tap may come before the guide is ready for it.
		const tap = async () => {
			// Steps with several places go through them in a circle: the three places of 504004
			// are tapped as 0, 1, 2, 0 and so on.
			await page.touchscreen.tap(...places[taps++ % places.length]);
			return stepsDone(page);
		};
		await expect.poll(tap, { interval: 400, message: `step ${step}` }).toContain(step);
	}
	expect(errors).toEqual([]);
	await close();
});

async function stepsDone(page: Page): Promise<number[]> {
	const text = await page.evaluate(() => localStorage.getItem("qz__guide"));
	// Before the guide has saved anything there is no text, and the empty list keeps the poll
	// going.
	return text ? JSON.parse(text).curRecordSubGuideIdList : [];
}
