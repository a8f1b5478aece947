import { createHash } from "node:crypto";
import { beforeAll, expect, test } from "vitest";
import { busySave } from "./busySave";
import { GOLD, POWER } from "./ids";
import { LongRun } from "./LongRun/LongRun";
import { newTown } from "./newTown";
import type { Town, TownOptions } from "./Town";
import { usedMemory } from "./usedMemory";

/** For a whole month: `TOWN_HOURS=720 npx vitest run tests/longRun.test.ts`. */
const HOURS = Number(process.env.TOWN_HOURS ?? 0.2);
/** From here on 50 heroes may be in the town, more than there are seats for. */
const LEVEL = 21;
/** The days change while we play. */
const BEFORE_MIDNIGHT = new Date(2027, 0, 1, 23, 55).getTime();

type Played = Awaited<ReturnType<typeof play>>;
/** The same hours, played twice. */
let first: Played;
let again: Played;

beforeAll(async () => {
	first = await play();
	again = await play();
	console.log(
		`After ${HOURS} hours the town is ${digestOf(first.town)}. Code that only gets faster must not change that.`,
	);
}, 1e7);

async function play() {
	// With power for as many heroes as will come.
	const save = { ...busySave(LEVEL), global: { playerLevel: LEVEL, itemDict: { [GOLD]: 0, [POWER]: 1_000_000 } } };
	const { town, run } = await openTown({ save, now: BEFORE_MIDNIGHT });
	await run.play(HOURS * 20);
	const before = usedMemory();
	await run.play(HOURS * 40);
	return { town, counts: run.counts, growth: usedMemory() - before };
}

async function openTown(options: TownOptions) {
	const town = await newTown(options);
	await town.openGate();
	return { town, run: new LongRun(town) };
}

test("heroes queue, leave, and make room for others", () => {
	expect(first.counts.left).toBeGreaterThan(500 * HOURS);
	expect(first.counts.crowded).toBeGreaterThan(500 * HOURS);
});

test("caves breed monsters, and heroes beat them", () => {
	expect(first.counts.beaten).toBeGreaterThan(200 * HOURS);
});

test("the same hours end the same", () => {
	expect(belongings(again.town)).toEqual(belongings(first.town));
});

/** A hero's view alone takes twenty kilobytes, and more than a hundred heroes have left. */
test("whoever has left leaves nothing in the memory", () => {
	expect(Math.min(first.growth, again.growth)).toBeLessThan(1_500_000);
});

test("closing the game in the middle of the day loses nothing", async () => {
	await first.town.leave(0); // what the town does by itself is saved within a second, or then
	const { storage, clock } = first.town;
	const { town, run } = await openTown({ storage, now: clock.now() });
	const { limitTimeGift, ...had } = belongings(first.town); // whose time is up, the start replaces
	expect(belongings(town)).toMatchObject(had);
	await run.play(11); // longer than anybody stays
});

/** All that the player has. What the stores have earned is his gold as soon as the game starts. */
function belongings({ save }: Town): Town["save"] {
	const copy: Town["save"] = JSON.parse(JSON.stringify(save));
	for (const store of Object.values(copy.buildStore.stores)) {
		copy.global.itemDict[GOLD] += store.profit;
		store.profit = 0;
	}
	return copy;
}

function digestOf(town: Town): string {
	return createHash("sha256")
		.update(JSON.stringify(belongings(town)))
		.digest("hex")
		.slice(0, 8);
}
