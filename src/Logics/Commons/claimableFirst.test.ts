/*
 * Sorts one reward of each kind. They start in the reverse of the expected order, so a comparison
 * without effect would fail here.
 */
import { expect, test } from "vitest";
import { claimableFirst } from "./claimableFirst";

test("rewards that can be claimed come first, claimed rewards come last", () => {
	const rewards = [
		{ name: "claimed", isComplete: true, isGet: true },
		{ name: "to be earned", isComplete: false, isGet: false },
		{ name: "earned", isComplete: true, isGet: false },
	];
	expect(rewards.sort(claimableFirst).map(({ name }) => name)).toEqual(["earned", "to be earned", "claimed"]);
});
