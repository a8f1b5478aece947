import { expect, test } from "vitest";
import { busySave } from "./busySave";
import { ALCHEMIST, CAVE, SMITHY, STATUE, TAVERN, TRADER } from "./ids";
import { newTown } from "./newTown";
import type { Town } from "./Town";

const NOW = Date.UTC(2027, 0, 1, 12);
const NEW_BUILDINGS = [TRADER, STATUE, SMITHY];

/** Things that can happen in the town in the same frame. */
const EVENTS: ((town: Town) => unknown)[] = [
	...NEW_BUILDINGS.map((id) => (town: Town) => town.buildings.UnlockBuild(id)),
	...[TAVERN, ALCHEMIST].flatMap((id) => [
		({ stores }: Town) => stores.UnlockCargo(id, 0),
		({ stores }: Town) => stores.DelCargo(id, 0, 0),
		({ buildSkills }: Town) => buildSkills.ActiveSkill(id, 6),
	]),
	({ caves }) => caves.UnlockMonster(CAVE, 0),
	({ caves }) => caves.DelMonster(CAVE, 0, 0),
	({ gameControl }) => gameControl.ExtendMonsterCount(false),
];

test("many things happen in the same frame: the town is the same as if they had happened one after the other", async () => {
	const apart = new Set(await townAfterEvents(0.5));
	const together = await townAfterEvents(0);
	expect(together.filter((line) => !apart.has(line))).toEqual([]);
});

/** Returns lines with the save data and the red points. `pause` is the time between two events, in seconds. */
async function townAfterEvents(pause: number): Promise<string[]> {
	const { hero: _, ...save } = busySave(13);
	for (const id of NEW_BUILDINGS) Object.assign(save.build?.builds ?? {}, { [id]: { unlocks: false } });
	const town = await newTown({ now: NOW, save: { ...save, business: { leaveTime: NOW } } });
	await town.enter();
	const { engine } = await import("@/Engine/Running");
	engine.platform.random = () => 0.5; // Otherwise the results would depend on the order of the events.
	for (const event of EVENTS) {
		event(town);
		await town.run(pause, 0.1);
	}
	await town.run(2, 0.1);
	const { RedPointManager } = await import("@/Logics/Managers/RedPointManager/RedPointManager");
	const redPoints = NEW_BUILDINGS.map((id) => RedPointManager.GetRedPointValue(`BuildRed.${id}`));
	return linesOf({ save: town.save, redPoints });
}

/** Returns a line for each value in the object. Replaces times, because they depend on the pauses. */
function linesOf(value: unknown, path = ""): string[] {
	if (typeof value !== "object" || value === null) return [`${path}: ${Number(value) > 1e12 ? "time" : value}`];
	return Object.entries(value).flatMap(([key, part]) => linesOf(part, `${path}/${key}`));
}
