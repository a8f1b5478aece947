/*
 * Checks the map's geometry through `GameMgr`: the paths between doors, the places for fights and
 * strolls, and where monsters are hidden. The scene must have started before its points are read.
 */
import { ARENA, CAVE, GATE, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

test("paths lead from door to door, and fights take place inside the arena's circle", async () => {
	const town = await newTown();
	await town.startScene();
	const { GameMgr } = await import("../GameMgr");
	const scene = GameMgr.Instance;

	const path = scene.GetBuildingPath(GATE, TAVERN);
	expect([path[0], path.at(-1)]).toEqual([scene.GetBuildingPathPos(GATE), scene.GetBuildingPathPos(TAVERN)]);
	path.length = 0; // Empties the returned copy. The map's own path must not change.
	expect(scene.GetBuildingPath(GATE, TAVERN).length).toBeGreaterThan(1);
	expect(scene.GetBuildingPath(CAVE, TAVERN)).toEqual([]);

	const { toWorld } = await import("@/Engine/Scene/Space");
	const centre = toWorld(scene.MapMonsterArenaNode, { x: 0, y: 0 });
	const distance = ({ x, y }: { x: number; y: number }) => Math.hypot(x - centre.x, y - centre.y);
	for (let fight = 0; fight < 50; fight++) {
		const [[left], [right]] = scene.GetBattlePathList();
		expect([right.x - left.x, right.y]).toEqual([expect.closeTo(70), left.y]);
		// The middle of a fight keeps 35 units from the circle's edge, so neither fighter, 35
		// units to each side, can stand outside.
		expect(Math.max(distance(left), distance(right))).toBeLessThanOrEqual(110);
	}
	// The arena's door is outside the circle for fights.
	expect(distance(scene.GetBuildingPathPos(ARENA))).toBeGreaterThan(110);

	const visibilityAt = (up: number) => scene.GetArenaVisibility({ x: centre.x, y: centre.y + up });
	// With a radius of 110, the field ends 110 units above the middle and the stands at about 174,
	// so only 140 lies beneath them.
	expect([0, 100, 140, 300].map(visibilityAt), "monsters are hidden beneath the stands").toEqual([1, 1, 0, 1]);
	for (const place of scene.GetStrollPath(50)) expect(scene.IsOnArenaField(place)).toBe(true);
});
