/*
 * Starts towns at a fixed evening time and checks what depends on the clock: the closing times of
 * activities, their opening and closing by timers, and the choice of the limited gift when a save
 * is loaded.
 */
import { newTown } from "@tests/newTown";
import { HOUR } from "@tests/times";
import { expect, test } from "vitest";
import { EnumActivityType, EnumHttpUrl } from "@/Datas/TableConfig";

/**
 * Months count from 0, so this is 1 June, in local time. The 44 seconds show that closing "at this
 * time tomorrow" keeps only the hour and the minute: 18:20:00.
 */
const EVENING = new Date(2026, 5, 1, 18, 20, 44).getTime();
const { eSevenDayGoal, eGrowthFund } = EnumActivityType;

test.each([
	{ request: EnumHttpUrl.eActivitySetNextDayClose, end: new Date(2026, 5, 2), why: "at midnight" },
	{ request: EnumHttpUrl.eActivitySetNextDayThisTimeClose, end: new Date(2026, 5, 2, 18, 20), why: "a day later" },
] as const)("an activity can be set to close $why", async ({ request, end }) => {
	const town = await newTown({ now: EVENING });
	expect((await town.request(request, eSevenDayGoal)).IsSuccess).toBe(true);
	expect(town.save.activity.list[eSevenDayGoal].closeTime).toBe(end.getTime());
	// No activity has the id 99, so `closeAt` refuses the request.
	expect((await town.request(request, 99)).IsSuccess).toBe(false);
});

test("activities open and close while the game runs", async () => {
	const soon = EVENING + 20_000;
	const list = {
		[eSevenDayGoal]: { startTime: EVENING, closeTime: soon, isOpen: true, isClose: false },
		[eGrowthFund]: { startTime: soon + 24 * HOUR, closeTime: soon + 99 * HOUR, isOpen: false, isClose: false },
	};
	const town = await newTown({ now: EVENING, save: { activity: { list } } });
	const states = () => [eSevenDayGoal, eGrowthFund].map((id) => town.save.activity.list[id].isOpen);
	expect(states()).toEqual([true, false]);
	await town.run(30, 1);
	expect(town.save.activity.list[eSevenDayGoal].isClose).toBe(true);
	// Both runs together end 10 seconds after the start time of `eGrowthFund`. The same `InitData`
	// call that opens it also gives the closed `eSevenDayGoal` new times from the table, so that
	// one is open again.
	await town.run(24 * 3600, 600);
	expect(states()).toEqual([true, true]);
});

// A time that equals the present counts as over, as the cases with `EVENING` show.
test.each([
	{ offer: {}, index: 1, why: "a new player gets the first gift" },
	{ offer: { index: 2, timeStamp: EVENING + HOUR }, index: 2, why: "its time is not over" },
	{ offer: { index: 2, timeStamp: EVENING }, index: 3, why: "the time of the gift before is over" },
	{ offer: { index: 4, timeStamp: EVENING }, index: 1, why: "the first gift follows the last gift" },
	{ offer: { index: 77, timeStamp: EVENING + HOUR }, index: 1, why: "the saved gift does not exist any more" },
])("gift $index is on offer: $why", async ({ offer, index }) => {
	const town = await newTown({ now: EVENING, save: { limitTimeGift: offer } });
	expect(town.save.limitTimeGift.index).toBe(index);
	expect(town.save.limitTimeGift.timeStamp).toBeGreaterThan(EVENING);
});
