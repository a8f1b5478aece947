import { expect, test } from "vitest";
import { busySave } from "./busySave";
import type { Figures } from "./Robot/figuresOf";
import { Visits } from "./Robot/Visits";
import type { SavePart } from "./Town";

/** For a whole month: `TOWN_DAYS=30 TOWN_MINUTES=10 npx vitest run tests/robot.test.ts`. */
const DAYS = Number(process.env.TOWN_DAYS ?? 3);
/** The robot plays so long every evening. */
const MINUTES = Number(process.env.TOWN_MINUTES ?? 0.5);
const IS_MONTH = DAYS >= 30;

/** Between them they come by everything that there is in the game. */
const PLAYERS: { who: string; save: SavePart }[] = [
	{ who: "somebody in the middle of the game", save: busySave(20) },
	{ who: "a beginner", save: {} },
	{ who: "a master", save: { ...busySave(99), noviceTask: { isAllDone: true } } },
];
/** Nothing opens these: samples, what is kept for later, and the guide, which is off. */
const NEVER_OPEN = /Test$|LevelUp$|ExchangeWorker$|GameCG$|Guide/;
/** A button that couldn't be pressed as often, and never was, is dead. */
const TRIES = 5;
/** A store's bubble of coins is gone in the frame after. */
const TOO_QUICK = /btnMoney$/;

const windows = new Set<string>();

test.each(IS_MONTH ? PLAYERS : PLAYERS.slice(0, 1))(
	"$who presses whatever he finds, day after day, and nothing goes wrong; again it ends the same",
	async ({ save }) => {
		const [first, again] = [new Visits(save), new Visits(save)];
		await first.play(DAYS, MINUTES);
		await again.play(DAYS, MINUTES);
		expect(again.belongings).toEqual(first.belongings);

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

test.runIf(IS_MONTH)("they have seen every window", async () => {
	const { EnumWindowType } = await import("@/Datas/TableConfig");
	const unseen = Object.values(EnumWindowType).filter((key) => !windows.has(key) && !NEVER_OPEN.test(key));
	expect(unseen).toEqual([]);
});

/** Over the last ten days, in which the game was never closed; its lists and pools have their size after the first three. */
function growing(figures: Figures[]): string[] {
	const [early, late] = [figures.slice(-7, -4), figures.slice(-3)];
	const most: Figures = { frame: 2, memory: 1.1, nodes: 1.15, listeners: 1.05, timers: 3, saved: 1.4 };
	return (Object.keys(most) as (keyof Figures)[]).flatMap((name) => {
		const [before, after] = [early, late].map((days) => Math.min(...days.map((day) => day[name])));
		return after <= before * most[name] ? [] : [`${name}: ${before}, then ${after}`];
	});
}
