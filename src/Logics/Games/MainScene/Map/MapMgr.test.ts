import { ARENA, CAVE, GATE, TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";

test("the map knows every way, and keeps fighters on the arena's field", async () => {
	const town = await newTown();
	await town.openGate();
	const { GameMgr } = await import("../GameMgr");
	const scene = GameMgr.Instance;

	const way = scene.GetBuildingPath(GATE, TAVERN);
	expect([way[0], way.at(-1)]).toEqual([scene.GetBuildingPathPos(GATE), scene.GetBuildingPathPos(TAVERN)]);
	way.length = 0; // Empties the returned copy. The map's own path must not change.
	expect(scene.GetBuildingPath(GATE, TAVERN).length).toBeGreaterThan(1);
	expect(scene.GetBuildingPath(CAVE, TAVERN)).toEqual([]);

	const { toWorld } = await import("@/Engine/Scene/Space");
	const centre = toWorld(scene.MapMonsterArenaNode, { x: 0, y: 0 });
	const distance = ({ x, y }: { x: number; y: number }) => Math.hypot(x - centre.x, y - centre.y);
	for (let fight = 0; fight < 50; fight++) {
		const [[left], [right]] = scene.GetBattlePathList();
		expect([right.x - left.x, right.y]).toEqual([expect.closeTo(70), left.y]);
		expect(Math.max(distance(left), distance(right))).toBeLessThanOrEqual(110);
	}
	// The arena's door is outside the circle for fights.
	expect(distance(scene.GetBuildingPathPos(ARENA))).toBeGreaterThan(110);

	const seenAt = (up: number) => scene.GetArenaPresence({ x: centre.x, y: centre.y + up });
	expect([0, 100, 140, 300].map(seenAt), "nobody walks over the spectators' heads").toEqual([1, 1, 0, 1]);
	for (const place of scene.GetStrollPath(50)) expect(scene.IsOnArenaField(place)).toBe(true);
});
