/*
 * Checks the card requests against a new town whose clock stands at noon. For each row, the test
 * saves the row's card fields, sends one request twice and compares both answers and the diamond
 * balance. The repeat must fail even if the first request paid. The last test sends no request,
 * because the saved time is already corrected while the town loads.
 */
import { AD_CARD, DIAMOND } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumHttpUrl } from "@/Datas/TableConfig";

/**
 * Month 5 is June, because months count from 0. Both times are local, like the midnight that
 * `BuyMonthCard` gets from `setHours`.
 */
const NOON = new Date(2026, 5, 1, 12).getTime();
const MIDNIGHT = new Date(2026, 5, 2).getTime();
const [WEEK, MONTH] = [1, 2] as const;
const { eBuyMonthCard, eGetMonthCard, eGetLevelCard } = EnumHttpUrl;

test.each([
	{
		request: eBuyMonthCard,
		id: MONTH,
		cards: { month_ad_count: 98 },
		paid: 300,
		why: "a month card after enough ads pays 300 diamonds",
	},
	{
		request: eBuyMonthCard,
		id: MONTH,
		cards: { month_ad_count: 97, week_ad_count: 99 },
		paid: 0,
		why: "a month card is refused if one ad is missing",
	},
	{
		request: eBuyMonthCard,
		id: WEEK,
		cards: { week_ad_count: 99, weekCardTime: NOON },
		paid: 0,
		why: "a week card is refused if it is already active",
	},
	{ request: eBuyMonthCard, id: 3 as 1, cards: {}, paid: 0, why: "a card that does not exist is refused" },
	{
		request: eGetMonthCard,
		id: WEEK,
		cards: { weekCardDay: 1, weekCardTime: NOON },
		paid: 30,
		why: "the week card pays 30 diamonds a day",
	},
	{
		request: eGetMonthCard,
		id: WEEK,
		cards: { weekCardDay: 1, weekCardTime: MIDNIGHT },
		paid: 0,
		why: "the week card's reward is refused if it was taken today",
	},
	{
		request: eGetMonthCard,
		id: WEEK,
		cards: { weekCardDay: 0, weekCardTime: MIDNIGHT },
		paid: 0,
		why: "the week card's reward is refused if no days are left",
	},
	{
		request: eGetLevelCard,
		id: 5,
		cards: {},
		paid: 40,
		why: "the growth fund pays 40 diamonds for a reached level",
	},
	{
		request: eGetLevelCard,
		id: 6,
		cards: {},
		paid: 0,
		why: "the growth fund's reward is refused if the level is not reached",
	},
	{
		request: eGetLevelCard,
		id: 5,
		cards: { levelIndex: [null, null, null, null, null, 1] },
		paid: 0,
		why: "the growth fund's reward is refused if it was taken before",
	},
] as const)("$why; the same request again is refused", async ({ request, id, cards, paid }) => {
	// The balance starts at 0, so it ends as exactly the amount paid. A growth fund reward costs
	// one of the two ad cards. The repeat is therefore refused because of `levelIndex`, not
	// because no card is left.
	const global = { playerLevel: 5, itemDict: { [DIAMOND]: 0, [AD_CARD]: 2 } };
	const town = await newTown({ now: NOON, save: { global, rechargCard: cards as object } });
	const answers = [];
	// Each request waits for the one before, so the second sees the saved state that the first
	// left.
	for (let time = 0; time < 2; time++) answers.push((await town.request(request, id as 1)).IsSuccess);
	expect([answers, town.save.global.itemDict[DIAMOND]]).toEqual([[paid > 0, false], paid]);
});

test("the device clock was ahead: a card's next reward still comes at the next midnight", async () => {
	// 1e10 ms is almost 116 days too late. `OnSyncOver` takes the smaller of this time and the
	// next midnight.
	const rechargCard = { weekCardDay: 3, weekCardTime: MIDNIGHT + 1e10 };
	const town = await newTown({ now: NOON, save: { rechargCard } });
	expect(town.save.rechargCard.weekCardTime).toBe(MIDNIGHT);
});
