import { readFileSync } from "node:fs";
import { beforeAll, describe, expect, test } from "vitest";
import { notQuickerThan, slowerThan } from "./Pace/compare";
import { DailyPlay } from "./Pace/DailyPlay";
import type { Chapter } from "./Pace/Diary";
import { paceTable } from "./Pace/paceTable";
import { Records } from "./Pace/Records";

// Levels that a player must reach by certain days, with ten minutes of play a day, without ads and without payments.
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
/**
 * Shortest time on each of the first levels, in minutes. Shorter levels would make the beginning of the game too easy.
 */
const AT_LEAST = [2, 3, 3, 6, 6, 6, 5, 7, 10];
/** Longest time without anything to do during a visit, in seconds. */
const IDLE_SECONDS = 60;
/** Number of days without progress after which a task counts as stuck. */
const STILL_DAYS = 2;
/**
 * `INCOME` is the lowest allowed income of a level, as a part of the income on any earlier level. Levels with less than
 * `FIRST_MINUTES` of play are ignored, because their income is not typical yet.
 */
const [INCOME, FIRST_MINUTES] = [0.6, 5];
/** Range of levels on which the sponsor must give less gold than the town earns. */
const EARNED = { from: 3, to: 20 };
/** How many times longer a careless player may need than other players. */
const CARELESS_TIMES = 2;
/** Number of levels in a group. For each group, players who play longer each day must need fewer days. */
const STEP = 5;

/** `tests/README.md` explains these settings. */
const { TOWN_DAYS = 4, TOWN_MINUTES = 10, TOWN_SEED = 1, TOWN_CARELESS, TOWN_FOLDER, TOWN_FROM } = process.env;
const player = { minutesADay: Number(TOWN_MINUTES), seed: Number(TOWN_SEED), isCareless: Boolean(TOWN_CARELESS) };
const patience = player.isCareless ? CARELESS_TIMES : 1;
const records = new Records(player, TOWN_FOLDER);
const play = new DailyPlay(player, TOWN_FROM && JSON.parse(readFileSync(TOWN_FROM, "utf8")));
const { diary } = play;

beforeAll(async () => {
	await play.play(Number(TOWN_DAYS), (bookmark) => records.keepBookmark(bookmark));
	records.keepDiary(diary);
	console.log(paceTable(diary));
}, 1e8);

interface Level extends Chapter {
	days: number;
	minutes: number;
	/** Gold that the town earns per minute. */
	income: number;
}

/** Returns the figures of all levels. The current level counts until now. */
function levels(): Level[] {
	return diary.chapters.map((chapter) => {
		const { days, minutes } = diary.lengthOf(chapter);
		return { ...chapter, days, minutes, income: Math.round(chapter.gold / minutes) };
	});
}

/** Returns the levels for which `isWrong` is true, each with the given figure, for example "14: 4.5". */
function faults(figure: keyof Level, isWrong: (level: Level) => boolean): string[] {
	const wrong = levels().filter(isWrong);
	return wrong.map((one) => `${one.level}: ${one[figure]}`);
}

describe("whoever looks in every day", () => {
	test.for(REACHED)("reaches level $level by day $day", ({ day, level }, { skip }) => {
		skip(diary.day < day * patience, "not played so far");
		const reached = diary.chapters.filter((chapter) => chapter.day <= day * patience);
		expect(reached.at(-1)?.level).toBeGreaterThanOrEqual(level);
	});

	test.for(AT_MOST)("is not held up on levels $from to $to", ({ from, to, days, saving }, { skip }) => {
		const isMeant = ({ level }: Chapter) => level >= from && level <= to;
		skip(!diary.chapters.some(isMeant), "not played so far");
		expect(faults("days", (level) => isMeant(level) && level.days > days * patience)).toEqual([]);
		expect(faults("saving", (level) => isMeant(level) && level.saving > saving * patience)).toEqual([]);
	});

	test("isn't rushed through the first levels", () => {
		const isOver = ({ level }: Chapter) => level < diary.level;
		expect(faults("minutes", (one) => isOver(one) && one.minutes < AT_LEAST[one.level - 1])).toEqual([]);
	});

	test("always has something to do", () => {
		expect(faults("idle", ({ idle }) => idle > IDLE_SECONDS)).toEqual([]);
	});

	test("gets on with every task", () => {
		const still = diary.chapters.flatMap(({ level, still }) =>
			Object.entries(still).flatMap(([task, days]) => (days >= STILL_DAYS ? [`${level}: ${task}, ${days} days`] : [])),
		);
		expect(still).toEqual([]);
	});

	test("earns no less than before", () => {
		const isKnown = ({ minutes }: Level) => minutes >= FIRST_MINUTES;
		const known = levels().filter(isKnown);
		const isPoor = ({ level, income }: Level) =>
			known.some((earlier) => earlier.level < level && income < (INCOME / patience) * earlier.income);
		expect(faults("income", (level) => isKnown(level) && isPoor(level))).toEqual([]);
	});

	test("lives on the town, not on the sponsor", () => {
		const isMeant = ({ level }: Chapter) => level >= EARNED.from && level <= EARNED.to;
		expect(faults("given", (level) => isMeant(level) && level.given > level.gold)).toEqual([]);
	});
});

/** Compares this simulated player with the players whose results are already in the folder. */
describe.runIf(TOWN_FOLDER)("beside the others", () => {
	test("who ignores advice still gets on", () => {
		const pairs = records.pairs(
			(one, other) => one.isCareless && !other.isCareless && one.minutesADay === other.minutesADay,
		);
		expect(pairs.flatMap(([one, other]) => slowerThan(one, other, CARELESS_TIMES))).toEqual([]);
	});

	test("who plays longer a day gets on faster", () => {
		const pairs = records.pairs(
			(one, other) => !one.isCareless && !other.isCareless && one.minutesADay > other.minutesADay,
		);
		expect(pairs.flatMap(([one, other]) => notQuickerThan(one, other, STEP))).toEqual([]);
	});
});
