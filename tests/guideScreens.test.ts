/*
 * Plays the guides on two screen shapes: `follow` first goes through the opening guides, then
 * `playAllGuides` through the others, while one follower collects the steps that point to a hidden
 * place.
 */
import { expect, test } from "vitest";
import { newTown } from "./newTown";

/** A narrow phone and a wide tablet. */
test.each([
	{ width: 360, height: 800 },
	{ width: 768, height: 1024 },
])("a screen of $width x $height: every place to which the guide points is visible", async (screen) => {
	const town = await newTown({ isGuided: true, screen });
	await town.enter();
	const player = new (await import("./Guide/GuidedPlayer")).GuidedPlayer(town);
	await player.follower.follow(5);
	await player.playAllGuides();
	expect(player.follower.hiddenSteps).toEqual([]);
});
