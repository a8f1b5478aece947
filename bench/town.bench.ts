import { BFW_Config } from "@/Core/BaseFrameWork/Config/BFW_Config";
import { busySave } from "../tests/busySave";
import { Town } from "../tests/Town";
import type { Row } from "./Row";

/** First player level at which the town can hold 50 heroes. The arena in `busySave` then has room for 28 monsters. */
const LEVEL = 21;
const HEROES = 50;
const MONSTERS = 28;
const ROUNDS = 25;

/** Measures a town full of heroes and monsters. */
export default async function measureTown(): Promise<Row[]> {
	const power = 1_000_000;
	const town = await Town.open({
		save: { ...busySave(LEVEL, 10_000), global: { playerLevel: LEVEL, itemDict: { 3: power } } },
	});
	BFW_Config.Debug.OpenNodePoolDebug = false; // This setting is also off in the released game.
	await town.startScene();
	await timeOf(town, { seconds: 10, step: 0.1 }); // Lets the heroes walk to all parts of the town first.

	const frame = (await timeOf(town, { seconds: 1, step: 1 / 60 })) / 60;
	const second = (await timeOf(town, { seconds: 20, step: 0.1 })) / 20;
	const sections = Object.values(town.save).map((section) => JSON.stringify(section).length / 1000);
	const what = `A town with ${HEROES} heroes and ${MONSTERS} monsters`;
	return [
		{ what: `${what}: a frame without drawing`, figure: frame, unit: "ms", atMost: 0.3 },
		{ what: `${what}: in steps of 0.1 s`, figure: 1000 / second, unit: "times real time", atLeast: 300 },
		{ what: `${what}: the largest section of its save`, figure: Math.max(...sections), unit: "KB", atMost: 100 },
	];
}

/**
 * Returns how long the machine needs for `seconds` of game time, in milliseconds. Slow rounds do not count, because
 * other programs may have delayed them.
 */
async function timeOf(town: Town, { seconds, step }: { seconds: number; step: number }): Promise<number> {
	const times: number[] = [];
	for (let round = 0; round < ROUNDS; round++) {
		const start = performance.now();
		if (town.scene.CanAutoSpawnHero) await town.scene.FindCreateHeroByAllPower();
		await fillArena(town);
		await town.run(seconds, step);
		times.push(performance.now() - start);
		town.console.lines.length = 0;
	}
	return times.sort((a, b) => a - b)[ROUNDS >> 2];
}

/** Puts new monsters into the arena until it is full. */
async function fillArena(town: Town): Promise<void> {
	const kinds = Object.values(town.save.monster.monsterDic).filter(({ freeCount }) => freeCount > 0);
	for (let i = town.scene.MonsterCount; i < MONSTERS; i++)
		await town.gameControl.PutInMonster(kinds[i % kinds.length].tid);
}
