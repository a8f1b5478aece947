import { afterEach, vi } from "vitest";
import type { Town, TownOptions } from "./Town";

let last: Town | undefined;
afterEach(({ task }) => {
	const errors = last?.console.texts("error") ?? [];
	if (task.result?.state === "fail" && errors.length > 0) console.error(`The town's errors:\n${errors.join("\n")}`);
});

/**
 * Starts the game without a screen. Loads all modules again, so import the game's classes with `await import()` after
 * this call.
 * To continue an earlier game, pass its storage: `newTown({ storage: town.storage })`.
 */
export async function newTown(options: TownOptions = {}): Promise<Town> {
	vi.resetModules();
	const { Town } = await import("./Town");
	last = await Town.open(options);
	return last;
}
