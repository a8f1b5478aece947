import { readFileSync } from "node:fs";
import { beforeAll, describe, expect, test } from "vitest";
import { levelGroupsNotFaster, levelsReachedTooLate } from "./Pace/compare";
import { DailyPlay } from "./Pace/DailyPlay";
import type { LevelStatistics } from "./Pace/Diary";
import { paceTable } from "./Pace/paceTable";
import { Records } from "./Pace/Records";

// Levels that a player must reach by certain days, without ads and without payments.
const REACHED = [
	{ day: 7, level: 10 },
	{ day: 14, level: 14 },
	{ day: 30, level: 20 },
	{ day: 60, level: 30 },
	{ day: 120, level: 42 },
];
/**
 * Limits for a range of levels: the longest time on a level, in days, and the longest time between two purchases, in
 * minutes of play.
 */
const AT_MOST = [
	{ from: 1, to: 9, days: 4, saving: 20 },
	{ from: 10, to: 30, days: 4, saving: 60 },
	{ from: 31, to: 100, days: 10, saving: 60 },
];
/** Shortest allowed time on each of the first levels, in minutes. */
const AT_LEAST = [2, 3, 3, 6, 6, 6, 5, 7, 10];
/** Longest time without anything to do during a visit, in seconds. */
const IDLE_SECONDS = 60;
/** Number of days without progress after which a task counts as stuck. */
const STUCK_DAYS = 2;
/**
 * The income of a level must be at least `LOWEST_INCOME` times the income of each earlier level. Levels with fewer than
 * `FIRST_MINUTES` minutes of play do not count.
 */
const [LOWEST_INCOME, FIRST_MINUTES] = [0.6, 5];
/** Range of levels on which the sponsor must not give more gold than the town earns. */
const LITTLE_SPONSOR_GOLD = { from: 3, to: 20 };
/** Factor by which a careless player may be slower than other players. */
const CARELESS_TIMES = 2;
/** Number of levels in a group. For each group, players who play longer each day must need fewer days. */
const GROUP_SIZE = 5;

/** `tests/README.md` explains these settings. */
const { TOWN_DAYS = 4, TOWN_MINUTES = 10, TOWN_SEED = 1, TOWN_CARELESS, TOWN_FOLDER, TOWN_FROM } = process.env;
const player = { minutesADay: Number(TOWN_MINUTES), seed: Number(TOWN_SEED), isCareless: Boolean(TOWN_CARELESS) };
const limitFactor = player.isCareless ? CARELESS_TIMES : 1;
const records = new Records(player, TOWN_FOLDER);
const play = new DailyPlay(player, TOWN_FROM && JSON.parse(readFileSync(TOWN_FROM, "utf8")));
const { diary } = play;

beforeAll(async () => {
	await play.play(Number(TOWN_DAYS), (bookmark) => records.keepBookmark(bookmark));
	records.keepDiary(diary);
	console.log(paceTable(diary));
}, 1e8);

interface Level extends LevelStatistics {
	days: number;
	minutes: number;
	/** Gold that the town earned per minute of play. */
	income: number;
}

/** Returns the statistics of the player levels so far. The statistics of the current level are not complete yet. */
function levels(): Level[] {
	return diary.levels.map((statistics) => {
		const { days, minutes } = diary.lengthOf(statistics);
		return { ...statistics, days, minutes, income: Math.round(statistics.gold / minutes) };
	});
}

/** Returns the levels for which `isWrong` is true, each with the given figure, for example "14: 4.5". */
function faults(figure: keyof Level, isWrong: (level: Level) => boolean): string[] {
	const wrong = levels().filter(isWrong);
	return wrong.map((one) => `${one.level}: ${one[figure]}`);
}

describe("a player who plays every day", () => {
	test.for(REACHED)("reaches level $level by day $day", ({ day, level }, { skip }) => {
		skip(diary.day < day * limitFactor, "not played so far");
		const reached = diary.levels.filter((one) => one.day <= day * limitFactor);
		expect(reached.at(-1)?.level).toBeGreaterThanOrEqual(level);
	});

	test.for(AT_MOST)(
		"spends at most $days days on each level from $from to $to, and buys something at least every $saving minutes",
		({ from, to, days, saving }, { skip }) => {
			const isInRange = ({ level }: LevelStatistics) => level >= from && level <= to;
			skip(!diary.levels.some(isInRange), "not played so far");
			expect(faults("days", (level) => isInRange(level) && level.days > days * limitFactor)).toEqual([]);
			expect(
				faults("longestSaving", (level) => isInRange(level) && level.longestSaving > saving * limitFactor),
			).toEqual([]);
		},
	);

	test("needs some minutes for each of the first levels", () => {
		const isOver = ({ level }: LevelStatistics) => level < diary.level;
		expect(faults("minutes", (one) => isOver(one) && one.minutes < AT_LEAST[one.level - 1])).toEqual([]);
	});

	test("always has something to do", () => {
		expect(faults("longestIdle", ({ longestIdle }) => longestIdle > IDLE_SECONDS)).toEqual([]);
	});

	test("makes progress in every task", () => {
		const stuck = diary.levels.flatMap(({ level, daysWithoutProgress }) =>
			Object.entries(daysWithoutProgress).flatMap(([task, days]) =>
				days >= STUCK_DAYS ? [`${level}: ${task}, ${days} days`] : [],
			),
		);
		expect(stuck).toEqual([]);
	});

	test("never earns much less gold per minute than on earlier levels", () => {
		const isKnown = ({ minutes }: Level) => minutes >= FIRST_MINUTES;
		const known = levels().filter(isKnown);
		const hasLowIncome = ({ level, income }: Level) =>
			known.some((earlier) => earlier.level < level && income < (LOWEST_INCOME / limitFactor) * earlier.income);
		expect(faults("income", (level) => isKnown(level) && hasLowIncome(level))).toEqual([]);
	});

	test("gets more gold from the town than from the sponsor", () => {
		const isInRange = ({ level }: LevelStatistics) =>
			level >= LITTLE_SPONSOR_GOLD.from && level <= LITTLE_SPONSOR_GOLD.to;
		expect(faults("sponsorGold", (level) => isInRange(level) && level.sponsorGold > level.gold)).toEqual([]);
	});
});

/** Compares all simulated players whose results are in `TOWN_FOLDER`. */
describe.runIf(TOWN_FOLDER)("compared with other players", () => {
	test("a careless player needs at most twice as many days", () => {
		const pairs = records.pairs(
			(one, other) => one.isCareless && !other.isCareless && one.minutesADay === other.minutesADay,
		);
		expect(pairs.flatMap(([one, other]) => levelsReachedTooLate(one, other, CARELESS_TIMES))).toEqual([]);
	});

	test("a player who plays more minutes a day needs fewer days", () => {
		const pairs = records.pairs(
			(one, other) => !one.isCareless && !other.isCareless && one.minutesADay > other.minutesADay,
		);
		expect(pairs.flatMap(([one, other]) => levelGroupsNotFaster(one, other, GROUP_SIZE))).toEqual([]);
	});
});
