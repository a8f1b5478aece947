import { afterEach, vi } from "vitest";
import type { Town, TownOptions } from "./Town";

let last: Town | undefined;
afterEach(({ task }) => {
	const errors = last?.console.texts("error") ?? [];
	if (task.result?.state === "fail" && errors.length > 0) console.error(`The town's errors:\n${errors.join("\n")}`);
});

/**
 * Opens the town of a new player, or continues an earlier town: `newTown({ storage: town.storage })`. All modules are
 * loaded again, as on a new page. So import classes with `await import()` after this call.
 */
export async function newTown(options: TownOptions = {}): Promise<Town> {
	vi.resetModules();
	const { Town } = await import("./Town");
	last = await Town.open(options);
	return last;
}
