import { expect, test } from "vitest";
import { busySave } from "./busySave";
import { newTown } from "./newTown";

test.each([12, 30])("level %i: each red point leads to something to do, and then disappears", async (level) => {
	// Without heroes, no new tasks are completed while the player follows the red points.
	const town = await newTown({ save: { ...busySave(level), hero: {} } });
	await town.enter();
	const { RedPoints } = await import("./Robot/RedPoints");
	expect(await new RedPoints(town).follow()).toEqual([]);
});
