/*
 * Plays the game from the start to the last player level, once for each way of buying, and fails
 * on the first level that leaves a task undone.
 */
import { expect, test } from "vitest";
import { Climb } from "./Climb/Climb";

/** While a building is under construction, the game is closed and later opened again. */
test.each([
	{ who: "buys only what the tasks ask for", buysAhead: false },
	{ who: "buys everything before a task asks for it", buysAhead: true },
])("a player who $who can do every task, and reaches the last level", async ({ buysAhead }) => {
	const climb = new Climb(buysAhead);
	await climb.start();
	const { TPlayerLevelConfig } = await import("@/Datas/TableConfig");
	while (climb.lv < TPlayerLevelConfig.count) {
		await climb.doNoviceTasks();
		expect(await climb.doLevelTasks(), `tasks that cannot be done on level ${climb.lv}`).toEqual([]);
		await climb.levelUp();
	}
	// The loop ends on reaching the last level, so the remaining novice tasks get their turn here.
	await climb.doNoviceTasks();
	expect(
		climb.novice.isAllDone,
		`novice task that cannot be done: ${climb.novice.desc} (${climb.novice.progress})`,
	).toBe(true);
});
