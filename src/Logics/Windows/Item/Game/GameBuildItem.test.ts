/*
 * Plays short scenes on the town map and checks what the buildings show and which windows open.
 * Each test gets its own town from `openTown`, acts on it by touch or by emitted events, and lets
 * game time pass with `town.run` before it looks at the result. The expected texts come from
 * `GameBuildItem.UpdateLock`, read through `lockText`.
 */
import { ALCHEMIST, CAVE, MARKET, TAVERN, TRADER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { expect, test } from "vitest";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

async function openTown(playerLevel = 1) {
	const town = await newTown({ save: { global: { playerLevel } } });
	await import("@/Logics/Logics");
	const { engine } = await import("@/Engine/Running");
	const { GameBuildItem } = await import("./GameBuildItem");
	const { TestFingers } = await import("@/Engine/Headless/TestFingers");
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	await town.startScene();
	const buildings = engine.scene.canvas.getComponentsInChildren(GameBuildItem);
	// `Init` stores the building's id in `gc_click`, so this finds buildings only after the scene
	// has started. The cast hides the undefined that an unknown id gives.
	const buildingOf = (id: number) =>
		buildings.find(({ gc_click }) => gc_click.GuideNodeIndex === id) as (typeof buildings)[0];
	/**
	 * Returns the text on the building's lock. Returns "open" if there is no lock, or "away" if the building is hidden.
	 */
	const lockText = (id: number) => {
		const building = buildingOf(id);
		// `UpdateLock` shows at most one of these three nodes, so their order here does not
		// matter.
		const locks = [
			[building.nd_level_lock, building.lb_level_lock],
			[building.nd_money_lock, building.lb_money_lock],
			[building.nd_lock_countdown, building.lb_lock_countdown],
		] as const;
		const lock = locks.find(([node]) => node.isLive);
		if (lock) return lock[1].text;
		// The name is a part in another layer, and `UpdateLock` hides it both for a locked
		// building and for a hidden one. It tells the two apart only because locks were checked
		// first.
		return building.spName.node.isLive ? "open" : "away";
	};
	return { town, buildingOf, lockText, fingers: new TestFingers(engine), BFW };
}

test("a building is paid for, built, and opens with its first worker", async () => {
	const { town, buildingOf, lockText } = await openTown();
	expect([TAVERN, ALCHEMIST, CAVE].map(lockText)).toEqual(["100", "2级", "3级"]);

	await town.tap(buildingOf(TAVERN).btn_money_lock.node);
	await town.tap(town.window("WinBuildUnlock").Button_btn_sure.node);
	await town.run(0.5, 0.1); // The countdown on the lock is updated only twice per second.
	expect(lockText(TAVERN)).toMatch(/^00:00:0[12]$/);
	// At most 2 seconds are left on the lock, so 3 more are enough to finish the building.
	await town.run(3, 0.1);
	expect(lockText(TAVERN)).toBe("open");
	expect(town.stores.GetStore(TAVERN).staffs[0].staff?.id).toBe(1);
	expect(town.save.global.itemDict[2]).toBe(100);
});

test.each([
	{ slip: 20, isOpen: true },
	{ slip: 40, isOpen: false },
])("a touch on the lock that moves by $slip units opens the window: $isOpen", async ({ slip, isOpen }) => {
	const { town, buildingOf, fingers, BFW } = await openTown();
	const { node } = buildingOf(TAVERN).btn_money_lock;
	const { toWorld } = await import("@/Engine/Scene/Space");
	const { x, y } = toWorld(node, { x: 0, y: 0 });
	fingers.press({ x, y });
	fingers.moveTo({ x: x - slip, y });
	fingers.release();
	// Gives the window time to open, so that the case with 40 units cannot pass merely by looking
	// too early.
	await town.run(1, 0.1);
	expect(BFW.UIMgr.IsOpening("WinBuildUnlock")).toBe(isOpen);
});

test("a building above the player's level: its window opens, but the building cannot be built", async () => {
	const { town, buildingOf, fingers } = await openTown();
	fingers.tap(buildingOf(CAVE).btn_level_lock.node);
	await town.run(1, 0.1);
	const { Label_lb_cost, Node_nd_build_time, Button_btn_sure } = town.window("WinBuildUnlock");
	expect([Label_lb_cost.text, Node_nd_build_time.active]).toEqual(["3级解锁", false]);
	fingers.tap(Button_btn_sure.node);
	await town.run(3, 0.1);
	// A time stamp of 0 shows that the tap on the button did not start the construction.
	expect(town.save.build.builds[CAVE].timeStamp).toBe(0);
});

test("a free building opens by itself, and a hidden building stays hidden", async () => {
	const { town, lockText, BFW } = await openTown(10);
	expect([MARKET, TRADER].map(lockText)).toEqual(["0", "0"]);
	// The save already has level 10. The event only makes the game look again for buildings to
	// open.
	BFW.EventMgr.Emit(EnumGlobalEvent.ePlayerLevelChange, 10);
	await town.run(0.5, 0.1);
	expect([MARKET, TRADER].map(lockText)).toEqual(["open", "open"]);

	BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateBusiness, false);
	await town.run(0.1, 0.1);
	// Updating one building's lock must not bring back the name of the hidden one.
	BFW.EventMgr.Emit(EnumGlobalEvent.eBuildLockStateChange, MARKET);
	await town.run(0.1, 0.1);
	expect([MARKET, TRADER].map(lockText)).toEqual(["open", "away"]);
});
