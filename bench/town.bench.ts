import { EnumHttpUrl } from "@/Datas/TableConfig";
import { grownSave } from "../tests/grownSave";
import { Town } from "../tests/Town";
import type { Row } from "./Row";

const HEROES = 50;

/** What a town full of heroes costs, with all its rules and views. Monsters are not in it yet. */
export default async function measureTown(): Promise<Row[]> {
	const town = await Town.open({ save: { ...grownSave(), hero: { heroDic: {} } } });
	for (let hero = 0; hero < HEROES; hero++) await town.request(EnumHttpUrl.eCreateHero);
	await town.openGate();
	await town.run(15, 0.1); // by then they are everywhere

	const full = await play(town, 30, 1 / 60);
	const whole = await play(town, 600, 0.1);
	const what = `A town with ${HEROES} heroes`;
	return [
		{ what: `${what}: a frame without drawing`, figure: full.frame, unit: "ms", atMost: 0.5 },
		{ what: `${what}: the next ten minutes`, figure: whole.speed, unit: "times real time", atLeast: 300 },
	];
}

async function play(town: Town, seconds: number, step: number): Promise<{ frame: number; speed: number }> {
	const start = performance.now();
	await town.run(seconds, step);
	const time = performance.now() - start;
	return { frame: (time / seconds) * step, speed: (seconds * 1000) / time };
}
