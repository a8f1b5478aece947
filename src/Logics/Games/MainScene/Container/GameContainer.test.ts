/*
 * Puts heroes at the tavern's door and compares their map positions with the first point of the
 * door's path in the table. One hero is there from the start, the other comes after the map was
 * scrolled and the screen resized, so a scroll offset mixed into its position would show.
 */
import { heroWith } from "@tests/heroWith";
import { TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

const BEER = 2;

/** Starts a town with a hero at the tavern's door. `placeOf` returns the map position of a hero. */
async function townWithGuest() {
	const hero = heroWith([BEER], { lastTargetBuildingTid: TAVERN, curTargetBuildingTid: TAVERN });
	const town = await newTown({ save: { hero: { heroDic: { 1: hero } } } });
	await town.startScene();
	const { default: GameContainer } = await import("./GameContainer");
	const { GameMgr } = await import("../GameMgr");
	const { engine } = await import("@/Engine/Running");
	const { convert, toWorld } = await import("@/Engine/Scene/Space");
	const scene = GameMgr.Instance;
	const placeOf = (name: string) => {
		const node = scene.HeroContainerNode.find(name);
		// Measured relative to the map container, so scrolling itself does not change the result.
		return node && convert({ x: 0, y: 0 }, node, scene.MapContainerNode);
	};
	return { town, scene, engine, toWorld, placeOf, ScrollTo: GameContainer.ScrollTo };
}

test("heroes keep their map positions after scrolling and after a change of the screen size", async () => {
	const { town, scene, engine, toWorld, placeOf, ScrollTo } = await townWithGuest();
	const { TBuildingPath: ways } = await import("@/Datas/TableConfig");
	const [door] = ways.Select(({ start_id, target_id }) => start_id === TAVERN && target_id === TAVERN);
	const [x, y] = door.path_pos[0];
	// A precision of -2 accepts differences below 10^2 / 2 = 50.
	const atDoor = { x: expect.closeTo(x, -2), y: expect.closeTo(y, -2) }; // Each hero stands a little beside the door.
	expect(placeOf("hero_1")).toEqual(atDoor);

	ScrollTo(300, 200);
	expect(scene.OffsetPos).toEqual({ x: -300, y: 200 });
	engine.scene.resize({ width: 750, height: 1624 });
	await town.step();
	const late = heroWith([BEER], { uid: 2, lastTargetBuildingTid: TAVERN, curTargetBuildingTid: TAVERN });
	scene.AddHero([late], false);
	await town.run(0.3);
	expect(placeOf("hero_2")).toEqual(atDoor);

	// 9999 lies beyond the map's end, so the scroll stops at the lower edge. After the height
	// changes, `arrange` must scroll again to keep that edge at world height 0.
	ScrollTo(0, 9999);
	engine.scene.resize({ width: 750, height: 1700 });
	await town.step();
	const lowerEdge = toWorld(scene.MapContainerNode, { x: 0, y: -560 });
	expect(lowerEdge.y).toBeCloseTo(0);
});
