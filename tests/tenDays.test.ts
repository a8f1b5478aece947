import { expect, test } from "vitest";
import { EnumActivityType, EnumHttpUrl } from "@/Datas/TableConfig";
import { newTown } from "./newTown";
import type { Town } from "./Town";

const WEEK_CARD = 1;
const CLOSED = "closed";
/**
 * Start of each daily visit, which lasts an hour. `has` contains the results of `claimDays` at the start and at the end
 * of the visit.
 */
const VISITS = [
	{ at: "08:10", has: [1, 1] },
	{ at: "21:30", has: [2, 2] },
	{ at: "06:05", has: [3, 3] },
	{ at: "12:00", has: [4, 4] },
	{ at: "23:30", has: [5, 6] }, // At midnight, the next day's goals open.
	{ at: "19:45", has: [6, 6] },
	{ at: "10:20", has: [7, 7] }, // The last day. The goals close one day later.
	{ at: "22:15", has: [CLOSED, CLOSED] },
	{ at: "07:00", has: [7, 7] }, // The goals open again, because their nine days in `TActivity` are not over.
	{ at: "23:05", has: [CLOSED, CLOSED] },
];

function visit(day: number, before?: Town): Promise<Town> {
	const [hour, minute] = VISITS[day].at.split(":").map(Number);
	const now = new Date(2026, 5, 1 + day, hour, minute).getTime();
	const save = { global: { playerLevel: 5 }, rechargCard: { week_ad_count: 38 } };
	return newTown(before ? { now, storage: before.storage } : { now, save });
}

/** Completes all seven-day goals, and buys the week card. */
async function completeAllGoals(town: Town): Promise<void> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_SevenDayGoal } = await import("@/Logics/MVCS/Model/M_SevenDayGoal");
	Get(M_SevenDayGoal).DoneAllTask();
	await town.request(EnumHttpUrl.eBuyMonthCard, WEEK_CARD);
}

/**
 * Claims the reward of each open day whose goals are reached. Returns how many days have been claimed so far, or
 * `CLOSED` if the goals are closed.
 */
async function claimDays(town: Town): Promise<number | typeof CLOSED> {
	const { Get } = await import("@/Core/MVVM/MVCS/MVCS");
	const { M_SevenDayGoal } = await import("@/Logics/MVCS/Model/M_SevenDayGoal");
	const { M_Activity } = await import("@/Logics/MVCS/Model/M_Activity");
	if (!Get(M_Activity).IsListed(EnumActivityType.eSevenDayGoal)) return CLOSED;

	const goals = Get(M_SevenDayGoal);
	for (let day = 0; day < goals.dayCount; day++) {
		if (!goals.IsLockByIndexDay(day)) await goals.GetDayReward(day);
	}
	return town.save.sevenDayGoal.isGetDayAwards.filter(Boolean).length;
}

test("a player who plays an hour a day: one more day of goals opens each day, and the week card gives one reward on each of seven days", async () => {
	let town: Town | undefined;
	const has: unknown[] = [];
	const cardDays: number[] = [];
	for (let day = 0; day < VISITS.length; day++) {
		town = await visit(day, town);
		if (day === 0) await completeAllGoals(town);
		for (const seconds of [1, 3599]) {
			await town.run(seconds, 1);
			has.push(await claimDays(town));
			const { IsSuccess } = await town.request(EnumHttpUrl.eGetMonthCard, WEEK_CARD);
			if (IsSuccess) cardDays.push(new Date(town.clock.now()).getDate());
		}
		expect(town.console.texts("error")).toEqual([]);
	}
	expect(has).toEqual(VISITS.flatMap<unknown>((visited) => visited.has));
	expect(cardDays).toEqual([1, 2, 3, 4, 5, 6, 7]);
	expect(town?.save.rechargCard).toMatchObject({ weekCardTime: 0, week_ad_count: 0 });
});
