import { readFileSync } from "node:fs";
import { beforeAll, describe, expect, test } from "vitest";
import { notQuickerThan, slowerThan } from "./Pace/compare";
import { DailyPlay } from "./Pace/DailyPlay";
import type { Chapter } from "./Pace/Diary";
import { paceTable } from "./Pace/paceTable";
import { Records } from "./Pace/Records";

// What the game promises to whoever comes for ten minutes a day, watches no ad and pays nothing.
const REACHED = [
	{ day: 7, level: 10 },
	{ day: 14, level: 14 },
	{ day: 30, level: 20 },
	{ day: 60, level: 30 },
	{ day: 120, level: 42 },
];
/** The most days on a level, and the most minutes of play between two purchases. */
const AT_MOST = [
	{ from: 1, to: 9, days: 4, saving: 20 },
	{ from: 10, to: 30, days: 4, saving: 60 },
	{ from: 31, to: 100, days: 10, saving: 60 },
];
/** It stays a climb: the fewest minutes on each of the first levels. */
const AT_LEAST = [2, 3, 3, 6, 6, 6, 6, 7, 10];
/** Within a visit there are never more seconds without anything to do, and no task's count stands still for so many days. */
const [IDLE_SECONDS, STILL_DAYS] = [60, 2];
/** On no level does less than this share of an earlier one's gold come in by the minute; whoever has just begun it doesn't know. */
const [INCOME, KNOWN_MINUTES] = [0.7, 5];
/** Of the gold that comes in up to this level the sponsor gives less than half. */
const SPONSORED = 20;
/** Who ignores advice needs at most so many times as long. */
const CARELESS_TIMES = 2;
/** For each so many levels whoever plays longer a day needs fewer days. */
const STEP = 5;

/** tests/README.md tells what they are for. */
const { TOWN_DAYS = 4, TOWN_MINUTES = 10, TOWN_SEED = 1, TOWN_CARELESS, TOWN_FOLDER, TOWN_FROM } = process.env;
const player = { minutesADay: Number(TOWN_MINUTES), seed: Number(TOWN_SEED), isCareless: Boolean(TOWN_CARELESS) };
const patience = player.isCareless ? CARELESS_TIMES : 1;
const records = new Records(player, TOWN_FOLDER);
const play = new DailyPlay(player, TOWN_FROM && JSON.parse(readFileSync(TOWN_FROM, "utf8")));
const { diary } = play;

beforeAll(async () => {
	await play.play(Number(TOWN_DAYS), (bookmark) => records.keep(bookmark));
	records.finish(diary);
	console.log(paceTable(diary));
}, 1e8);

/** What these levels were like, as "14: 4.5". */
function tell(chapters: Chapter[], figure: (chapter: Chapter) => number): string[] {
	return chapters.map((chapter) => `${chapter.level}: ${figure(chapter)}`);
}

describe("whoever looks in every day", () => {
	test.for(REACHED)("reaches level $level by day $day", ({ day, level }, { skip }) => {
		skip(diary.day < day * patience, "not played so far");
		const reached = diary.chapters.filter((chapter) => chapter.day <= day * patience);
		expect(reached.at(-1)?.level).toBeGreaterThanOrEqual(level);
	});

	test.for(AT_MOST)("is not held up on levels $from to $to", ({ from, to, days, saving }, { skip }) => {
		const chapters = diary.chapters.filter(({ level }) => level >= from && level <= to);
		skip(chapters.length === 0, "not played so far");
		const daysOn = (chapter: Chapter) => diary.lengthOf(chapter).days;
		const long = chapters.filter((chapter) => daysOn(chapter) > days * patience);
		expect(tell(long, daysOn)).toEqual([]);
		const poor = chapters.filter((chapter) => chapter.saving > saving * patience);
		expect(tell(poor, (chapter) => chapter.saving)).toEqual([]);
	});

	test("isn't rushed through the first levels", () => {
		const minutesOn = (chapter: Chapter) => diary.lengthOf(chapter).minutes;
		const over = diary.chapters.slice(0, -1);
		const short = over.filter((chapter) => minutesOn(chapter) < (AT_LEAST[chapter.level - 1] ?? 0));
		expect(tell(short, minutesOn)).toEqual([]);
	});

	test("always has something to do", () => {
		const dull = diary.chapters.filter(({ idle }) => idle > IDLE_SECONDS);
		expect(tell(dull, ({ idle }) => idle)).toEqual([]);
	});

	test("gets on with every task", () => {
		const still = diary.chapters.flatMap(({ level, still }) =>
			Object.entries(still).flatMap(([task, days]) => (days >= STILL_DAYS ? [`${level}: ${task}, ${days} days`] : [])),
		);
		expect(still).toEqual([]);
	});

	test("earns no less than before", () => {
		const incomeOf = (chapter: Chapter) => Math.round(chapter.gold / diary.lengthOf(chapter).minutes);
		const known = diary.chapters.filter((chapter) => diary.lengthOf(chapter).minutes >= KNOWN_MINUTES);
		const fallen = known.filter((chapter, i) => {
			return known.slice(0, i).some((earlier) => incomeOf(chapter) < INCOME * incomeOf(earlier));
		});
		expect(tell(fallen, incomeOf)).toEqual([]);
	});

	test("lives on the town, not on the sponsor", () => {
		const sponsored = diary.chapters.filter(({ level, gold, given }) => level <= SPONSORED && given > gold / 2);
		expect(tell(sponsored, ({ given }) => given)).toEqual([]);
	});
});

/** Each play is compared with those that have written into its folder before. */
describe.runIf(TOWN_FOLDER)("beside the others", () => {
	test("who ignores advice still gets on", () => {
		const sameTime = records.read().filter((one) => one.player.minutesADay === player.minutesADay);
		const [careless, careful] = [true, false].map((is) => sameTime.filter((one) => one.player.isCareless === is));
		expect(careless.flatMap((a) => careful.flatMap((b) => slowerThan(a.diary, b.diary, CARELESS_TIMES)))).toEqual([]);
	});

	test("who plays longer a day gets on faster", () => {
		const careful = records.read().filter((one) => !one.player.isCareless);
		const lazierThan = (minutes: number) => careful.filter((one) => one.player.minutesADay < minutes);
		const slow = careful.flatMap((a) =>
			lazierThan(a.player.minutesADay).flatMap((b) => notQuickerThan(a.diary, b.diary, STEP)),
		);
		expect(slow).toEqual([]);
	});
});
