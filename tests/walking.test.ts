/*
 * Runs a busy town for 60 simulated seconds and compares every two neighbouring frames. A snapshot
 * function reads all heroes by name, and the loop notes each oddity in a list that must be empty
 * at the end.
 */
import { expect, test } from "vitest";
import { busySave } from "./busySave";
import { newTown } from "./newTown";

const FRAME = 1 / 30;
/** Highest allowed speed of a hero, in design units per second. Heroes normally walk at 80. */
const TOP_SPEED = 90;

test("heroes in a busy town walk with their animation, never jump, and keep their speech bubbles", async () => {
	const town = await newTown({ save: busySave() });
	await town.startScene();
	// The snapshot function imports its classes after the town exists, because each town has its
	// own copies.
	const look = await watcher();
	const odd: string[] = [];
	let steps = 0;
	let before = look();
	for (let time = 0; time < 60; time += FRAME) {
		await town.step(FRAME);
		const now = look();
		for (const [name, { x, y, clip, bubble }] of now) {
			// A hero who was not there in the last frame gets a distance of 0, so appearing does
			// not count as a jump.
			const last = before.get(name) ?? { x, y };
			const distance = Math.hypot(x - last.x, y - last.y);
			if (distance > 0) steps++;
			if (distance > 0 && !clip?.endsWith("_move")) odd.push(`${name} moves with the animation ${clip}`);
			// The limit is 90 / 30 = 3 units for each frame, while normal walking covers about
			// 2.67.
			if (distance > TOP_SPEED * FRAME) odd.push(`${name} jumps ${distance} pixels`);
			if (Math.hypot(x - bubble.x, y - bubble.y) > 1) odd.push(`${name} is not at the place of the speech bubble`);
		}
		before = now;
	}
	expect(odd).toEqual([]);
	// Guards against an empty pass in which nobody walks. With about 1800 frames, more than five
	// heroes must move on average.
	expect(steps).toBeGreaterThan(10_000);
});

/** Returns a function that reads the position, the animation and the bubble of each hero on the map. */
async function watcher() {
	const { GameMgr } = await import("@/Logics/Games/MainScene/GameMgr");
	const { HeroBehavior } = await import("@/Logics/Games/MainScene/Role/Hero/HeroBehavior");
	const { Animation } = await import("@/Engine/Animation/Animation");
	return () => {
		const views = GameMgr.Instance.HeroContainerNode.getComponentsInChildren(HeroBehavior);
		const states = views.map(({ node, Body, BubbleMove }) => {
			const clip = Body.getComponentInChildren(Animation)?.currentClip?.name;
			return [node.name, { x: node.x, y: node.y, clip, bubble: { x: BubbleMove.x, y: BubbleMove.y } }] as const;
		});
		// Node names are the keys, so two heroes with the same name would hide one another.
		return new Map(states);
	};
}
