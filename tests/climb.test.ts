import { expect, test } from "vitest";
import { Climb } from "./Climb/Climb";

/**
 * The game is closed and opened again during each construction. The pauses last some hours, until after midnight, or
 * more than two weeks.
 */
test.each([
	{ who: "does only what the tasks ask", buysAhead: false },
	{ who: "has bought all there is before a task asks for it", buysAhead: true },
])("who $who reaches the last level, and never stands before a task that can't be done", async ({ buysAhead }) => {
	const climb = new Climb(buysAhead);
	await climb.start();
	const { TPlayerLevelConfig } = await import("@/Datas/TableConfig");
	while (climb.lv < TPlayerLevelConfig.count) {
		await climb.doNoviceTasks();
		expect(await climb.doLevelTasks(), `cannot be done on level ${climb.lv}`).toEqual([]);
		await climb.rise();
	}
	await climb.doNoviceTasks();
	expect(climb.novice.isAllDone, `${climb.novice.desc} (${climb.novice.progress})`).toBe(true);
});
