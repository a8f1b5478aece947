import { expect, test } from "vitest";
import { newTown } from "./newTown";

/** Narrowest and widest screens of phones and tablets. */
test.each([
	{ width: 360, height: 800 },
	{ width: 768, height: 1024 },
])("on a screen of $width x $height every place is to be seen", async (screen) => {
	const town = await newTown({ isGuided: true, screen });
	await town.enter();
	const tour = new (await import("./Guide/Tour")).Tour(town);
	await tour.follower.follow(5);
	await tour.riseToLast();
	expect(tour.follower.hidden).toEqual([]);
});
