import { BFW_Config } from "@/Core/BaseFrameWork/Config/BFW_Config";
import { busySave } from "../tests/busySave";
import { Town } from "../tests/Town";
import type { Row } from "./Row";

/** From here on 50 heroes may be in the town at once, and 28 monsters in its arena. */
const LEVEL = 21;
const HEROES = 50;
const MONSTERS = 28;
const ROUNDS = 25;

/** What a town full of heroes and monsters costs, with all its rules and views. */
export default async function measureTown(): Promise<Row[]> {
	const power = 1_000_000;
	const town = await Town.open({
		save: { ...busySave(LEVEL, 10_000), global: { playerLevel: LEVEL, itemDict: { 3: power } } },
	});
	BFW_Config.Debug.OpenNodePoolDebug = false; // as in the game that people play
	await town.openGate();
	await timeOf(town, { seconds: 10, step: 0.1 }); // by then they are everywhere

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

/** Milliseconds that so many seconds of the town take: many rounds, of which the better ones count, for a busy machine only adds. */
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

/** Somebody takes the place of whoever has been beaten. */
async function fillArena(town: Town): Promise<void> {
	const kinds = Object.values(town.save.monster.monsterDic).filter(({ freeCount }) => freeCount > 0);
	for (let i = town.scene.MonsterCount; i < MONSTERS; i++) await town.guests.PutInMonster(kinds[i % kinds.length].tid);
}
