import { expect, test } from "vitest";
import { busySave } from "./busySave";
import type { Figures } from "./Robot/figuresOf";
import { Visits } from "./Robot/Visits";
import type { SavePart } from "./Town";

/** Number of days to play. To play a whole month: `TOWN_DAYS=30 TOWN_MINUTES=10 npx vitest run tests/robot.test.ts`. */
const DAYS = Number(process.env.TOWN_DAYS ?? 3);
/** Length of the daily visit, in minutes. */
const MINUTES = Number(process.env.TOWN_MINUTES ?? 0.5);
const IS_MONTH = DAYS >= 30;

/** Players at different stages of the game. A test of less than 30 days only uses the first player. */
const PLAYERS: { who: string; save: SavePart }[] = [
	{ who: "a player in the middle of the game", save: busySave(20) },
	{ who: "a beginner", save: {} },
	{ who: "a player on the last levels", save: { ...busySave(99), noviceTask: { isAllDone: true } } },
];
/**
 * Windows that never open in this test, for example windows for developers. The windows of the guide never open because
 * the guide is switched off.
 */
const NEVER_OPEN = /Test$|LevelUp$|ExchangeWorker$|GameCG$|Guide/;
/** Number of failed attempts after which a button that was never tapped counts as unreachable. */
const TRIES = 5;
/** Buttons that the robot can miss again and again: the coins above a store disappear after a moment. */
const TOO_QUICK = /btnMoney$/;

const windows = new Set<string>();

test.each(IS_MONTH ? PLAYERS : PLAYERS.slice(0, 1))(
	"$who taps all kinds of buttons every day: no errors, and a second run ends with the same save data",
	async ({ save }) => {
		const [first, again] = [new Visits(save), new Visits(save)];
		await first.play(DAYS, MINUTES);
		await again.play(DAYS, MINUTES);
		expect(again.saveCopy).toEqual(first.saveCopy);

		for (const key of first.memory.windows) windows.add(key);
		if (!IS_MONTH) return;

		console.table(first.figures);
		expect(growing(first.figures)).toEqual([]);
		const { pressed, missed } = first.memory;
		const isLost = ([name, times]: [string, number]) => times >= TRIES && !pressed.has(name) && !TOO_QUICK.test(name);
		expect([...missed].filter(isLost)).toEqual([]);
	},
	1e7,
);

test.runIf(IS_MONTH)("the robots have opened every window", async () => {
	const { EnumWindowType } = await import("@/Datas/TableConfig");
	const unseen = Object.values(EnumWindowType).filter((key) => !windows.has(key) && !NEVER_OPEN.test(key));
	expect(unseen).toEqual([]);
});

/**
 * Returns the figures that have grown too much during the last week. Earlier days do not count, because lists and pools
 * grow after each start of the game.
 */
function growing(figures: Figures[]): string[] {
	const [early, late] = [figures.slice(-7, -4), figures.slice(-3)];
	const most: Figures = { frame: 2, memory: 1.1, nodes: 1.15, listeners: 1.05, timers: 3, saved: 1.4 };
	return (Object.keys(most) as (keyof Figures)[]).flatMap((name) => {
		const [before, after] = [early, late].map((days) => Math.min(...days.map((day) => day[name])));
		return after <= before * most[name] ? [] : [`${name}: ${before}, then ${after}`];
	});
}
