/*
 * Compares the workers within each building in pairs, so that a change to the lists or formulas
 * behind `workerPerson` fails if two of them become too similar.
 */
import { expect, test } from "vitest";
import type { Person } from "./Person";
import { workerPerson } from "./workers";

/** Features that a player notices immediately. */
const FEATURES: (keyof Person)[] = ["hair", "hairColour", "hat", "skin", "face"];

test("workers of the same building differ in at least two features", () => {
	// First ids are 1, 17 and so on up to 177, for twelve buildings.
	for (let first = 1; first <= 192; first += 16) {
		const workers = Array.from({ length: 16 }, (_, i) => workerPerson(first + i));
		for (const [i, one] of workers.entries()) {
			// Looking just at earlier workers checks each pair once.
			for (const [k, other] of workers.slice(0, i).entries()) {
				const different = FEATURES.filter((feature) => one[feature] !== other[feature]);
				expect(different.length, `workers ${first + i} and ${first + k}`).toBeGreaterThanOrEqual(2);
			}
		}
	}
});
