import { createHash } from "node:crypto";
import { beforeAll, expect, test } from "vitest";
import { busySave } from "./busySave";
import { GOLD, POWER } from "./ids";
import { LongRun } from "./LongRun/LongRun";
import { newTown } from "./newTown";
import type { Town, TownOptions } from "./Town";
import { usedMemory } from "./usedMemory";

/**
 * Length of each run, in hours of game time. To play a whole month:
 * `TOWN_HOURS=720 npx vitest run tests/longRun.test.ts`
 */
const HOURS = Number(process.env.TOWN_HOURS ?? 0.2);
/** First player level at which the town can hold 50 heroes. */
const LEVEL = 21;
/** Start time of the game. A new day begins during the test. */
const BEFORE_MIDNIGHT = new Date(2027, 0, 1, 23, 55).getTime();

type Played = Awaited<ReturnType<typeof play>>;
/** Results of two runs with the same start. Both runs must end with the same save data. */
let first: Played;
let again: Played;

beforeAll(async () => {
	first = await play();
	again = await play();
	console.log(
		`Checksum of the save data after ${HOURS} hours: ${digestOf(first.town)}. It must stay the same if a change only makes the code faster.`,
	);
}, 1e7);

async function play() {
	// The player has enough power to call heroes until the end of the test.
	const save = { ...busySave(LEVEL), global: { playerLevel: LEVEL, itemDict: { [GOLD]: 0, [POWER]: 1_000_000 } } };
	const { town, run } = await openTown({ save, now: BEFORE_MIDNIGHT });
	await run.play(HOURS * 20);
	const before = usedMemory();
	await run.play(HOURS * 40);
	return { town, counts: run.counts, growth: usedMemory() - before };
}

async function openTown(options: TownOptions) {
	const town = await newTown(options);
	await town.startScene();
	return { town, run: new LongRun(town) };
}

test("heroes wait for free seats, and leave the town", () => {
	expect(first.counts.left).toBeGreaterThan(500 * HOURS);
	expect(first.counts.crowded).toBeGreaterThan(500 * HOURS);
});

test("caves breed monsters, and heroes beat them", () => {
	expect(first.counts.beaten).toBeGreaterThan(200 * HOURS);
});

test("two runs with the same start end with the same save data", () => {
	expect(comparableSave(again.town)).toEqual(comparableSave(first.town));
});

/**
 * Without a fault, the memory grows by about 1.4 MB. If the views of the heroes stayed in the memory, it would grow by
 * at least 2 MB more.
 */
test("heroes who have left do not stay in the memory", () => {
	expect(Math.min(first.growth, again.growth)).toBeLessThan(2_400_000);
});

test("a restart of the game keeps the save data, and the town goes on", async () => {
	await first.town.sendToBackground(0); // Saves the changes of the last second, which would otherwise be saved later.
	const { storage, clock } = first.town;
	const { town, run } = await openTown({ storage, now: clock.now() });
	const { limitTimeGift, ...had } = comparableSave(first.town); // The start replaces this gift if its time is over.
	expect(comparableSave(town)).toMatchObject(had);
	await run.play(11); // Throws an error if a hero stays in the town for more than ten minutes.
});

/**
 * Returns a copy of the save data. The profit of the stores is added to the player's gold, because the game does the
 * same at each start.
 */
function comparableSave({ save }: Town): Town["save"] {
	const copy: Town["save"] = JSON.parse(JSON.stringify(save));
	for (const store of Object.values(copy.buildStore.stores)) {
		copy.global.itemDict[GOLD] += store.profit;
		store.profit = 0;
	}
	return copy;
}

function digestOf(town: Town): string {
	return createHash("sha256")
		.update(JSON.stringify(comparableSave(town)))
		.digest("hex")
		.slice(0, 8);
}
