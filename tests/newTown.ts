import { afterEach, vi } from "vitest";
import type { Town, TownOptions } from "./Town";

let last: Town | undefined;
afterEach(({ task }) => {
	const errors = last?.console.texts("error") ?? [];
	if (task.result?.state === "fail" && errors.length > 0) console.error(`The town's errors:\n${errors.join("\n")}`);
});

/**
 * Opens a town in which nothing has happened yet, or goes on with an earlier one: `newTown({ storage: town.storage })`.
 * Like a page that has just loaded it has modules of its own, so take classes with `await import()` after it.
 */
export async function newTown(options: TownOptions = {}): Promise<Town> {
	vi.resetModules();
	const { Town } = await import("./Town");
	last = await Town.open(options);
	return last;
}
