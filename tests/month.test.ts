import { expect, test } from "vitest";
import { busySave } from "./busySave";
import { GOLD, POWER } from "./ids";
import { LongRun } from "./LongRun/LongRun";
import { newTown } from "./newTown";
import type { TownOptions } from "./Town";
import { DAY } from "./times";

/** Number of days to play. To play a whole month: `TOWN_DAYS=30 TOWN_MINUTES=10 npx vitest run tests/month.test.ts`. */
const DAYS = Number(process.env.TOWN_DAYS ?? 3);
/** Length of the daily visit, in minutes. */
const MINUTES = Number(process.env.TOWN_MINUTES ?? 0.5);
const LEVEL = 21;
const EVENING = new Date(2027, 0, 1, 20).getTime();

/**
 * Plays one visit a day, and returns the save data after the last visit. Throws an error if anything is wrong in the
 * town.
 */
async function playMonth(): Promise<string> {
	// The player has enough power to call heroes until the end of the test.
	const save = { ...busySave(LEVEL), global: { playerLevel: LEVEL, itemDict: { [GOLD]: 0, [POWER]: 1_000_000 } } };
	let visit: TownOptions = { save };
	let end = "";
	for (let day = 0; day < DAYS; day++) {
		const town = await newTown({ ...visit, now: EVENING + day * DAY });
		await town.startScene();
		await new LongRun(town).play(MINUTES);
		visit = { storage: town.storage };
		end = JSON.stringify(town.save);
	}
	return end;
}

test("a player who plays every day: no errors, and a second run ends with the same save data", async () => {
	const [first, again] = [await playMonth(), await playMonth()];
	expect(JSON.parse(again)).toEqual(JSON.parse(first));
}, 1e7);
