/*
 * Tests a hero from the outside: commands go in through the `Do…` methods, simulated time passes,
 * and the state and the visible parts of the view are compared. The town and the loaded classes
 * are shared by all tests, while the record, the hero and its view are set up anew for each one.
 * `runFor` advances hero and town together in fixed frames, and `look` takes the snapshot that
 * most checks use. Callbacks passed to the commands play the part of the caller that decides what
 * the hero does next.
 */
import { heroWith } from "@tests/heroWith";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { afterEach, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { EnumBuild } from "@/Datas/Enums/EnumBuild";
import type { Node } from "@/Engine/Scene/Node";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { EnumRoleFSMState as State } from "../Base/FSM/EnumRoleFSMState";
import type { Hero } from "./Hero";

const { eJiuGuan, eDouShouChang } = EnumBuild;
/** Wishes of the hero, as ids of `THeroTargetEvent`: to buy wine, and to fight a monster. */
const [WINE, MONSTER] = [1, 101];
const FRAME = 0.05;

let town: Town;
let layers: Node[];
let makeHero: (tid: number) => Hero;
let record: StorageData_Hero_Info;
let hero: Hero;

beforeAll(async () => {
	// `engine`, `Node` and `Hero` are only types at the top of the file. Their modules are
	// imported here, after the town has been set up.
	town = await newTown();
	const { engine } = await import("@/Engine/Running");
	const { Node } = await import("@/Engine/Scene/Node");
	const { Hero } = await import("./Hero");
	layers = ["roles", "parts"].map((name) => new Node(name));
	for (const layer of layers) layer.setParent(engine.scene.canvas);
	makeHero = (tid) => new Hero(1, tid, 1);
});

beforeEach(async () => {
	// Tests change this record in place. The hero must get it through `RefreshData` again after a
	// change.
	record = heroWith([WINE, MONSTER], { curTargetBuildingTid: eJiuGuan });
	hero = makeHero(1);
	hero.RefreshData(record);
	// The town runs before the promise is awaited, so that any part of the creation that needs
	// frames can finish.
	const creating = hero.Create();
	await town.run(0.1);
	await creating;
	hero.SetBehaviorParent(layers[0]);
	hero.SetBehaviorPos({ x: 0, y: 0 }, { x: 0, y: 0 });
	hero.SetPartNodeRunParentNode(layers[1]);
});

// Two tests destroy the hero themselves, so `Destroy` must also work when it is called a second
// time.
afterEach(() => hero.Destroy());

/** Updates the hero and the town frame by frame. */
async function runFor(seconds: number): Promise<void> {
	// The small tolerance prevents an extra frame when the sum of the steps ends just below
	// `seconds`. For 0.2 seconds there are 4 frames.
	for (let time = 0; time < seconds - 1e-9; time += FRAME) {
		hero.Update(FRAME);
		await town.step(FRAME);
	}
}

/**
 * Hidden parts give `undefined`, so one comparison checks both whether a part is shown and what it
 * shows.
 */
function look() {
	const { node, Bubble, Sprite_Target, Sprite_NotEnough, CD, Label_CDTime, Hp } =
		hero.Behavior as Hero["Behavior"] & {};
	return {
		state: hero.State.CurState,
		isSeen: node.active,
		bubble: Bubble.active ? Sprite_Target.picture?.name : undefined,
		isMissed: Bubble.active && Sprite_NotEnough.node.active,
		seconds: CD.active ? Label_CDTime.text : undefined,
		health: Hp.node.active ? Hp.fill : undefined,
	};
}

describe("a visit to a store", () => {
	test("the hero walks there, queues, disappears inside, and later shows the wish that was not fulfilled", async () => {
		hero.DoTravelToBuilding([{ x: 40, y: 0 }], eJiuGuan, () => hero.DoLineUp(5, () => {}));
		await runFor(0.2);
		expect(look()).toMatchObject({ state: State.eTravelToBuilding, bubble: "item_icon_101" });
		await runFor(0.4);
		expect(look()).toMatchObject({ state: State.eLineUp, bubble: "hero_emoji_icon_2", seconds: "5" });

		// No frame is needed before the check, because the command itself ends with `CheckState`.
		hero.DoEnterNormalBuilding(eJiuGuan);
		expect(look()).toMatchObject({ state: State.eEnterBuilding, isSeen: false, bubble: undefined, seconds: undefined });

		// The hero got 1 of 3, so the first wish counts as missed and is shown as such on the way
		// to the arena.
		Object.assign(record.needTargetList[0], { needCount: 3, hasCount: 1, finishOrder: 1 });
		Object.assign(record, { curTargetBuildingTid: eDouShouChang, lastTargetBuildingTid: eJiuGuan });
		hero.RefreshData(record);
		hero.DoTravelToBuilding([{ x: 999, y: 0 }], eDouShouChang, () => {});
		// The command makes one transition, from `eEnterBuilding` to `eIdle`, and leaving the
		// store shows the view again. The next frames lead on to the arena.
		expect(look()).toMatchObject({ state: State.eIdle, isSeen: true });
		await runFor(0.1);
		expect(look()).toMatchObject({ state: State.eTravelToMonsterArena, bubble: "item_icon_101", isMissed: true });
		await runFor(5.7);
		expect(look()).toMatchObject({ bubble: "monster_group_icon_1", isMissed: false });
	});

	test("a hero without a seat leaves as soon as the waiting time is over", async () => {
		// The hero already stands on the only point of the path, so the first step of the walk
		// calls `reachCb`.
		hero.DoTravelToBuilding([{ x: 0, y: 0 }], eJiuGuan, () => {
			hero.DoLineUp(1, () => hero.DoLeaveRestore([{ x: 99, y: 0 }], () => {}));
		});
		// The frame that reaches the point does not count as waiting. After 20 frames at most 0.95
		// of the 1 second is over; the next 4 frames cover the rest and the way through `eIdle`.
		await runFor(1);
		expect(look()).toMatchObject({ state: State.eLineUp });
		await runFor(0.2);
		expect(look()).toMatchObject({ state: State.eLeaveResort, seconds: undefined });
	});
});

test("a leaving hero fades at the gate, and the recycled view is opaque again", async () => {
	hero.DoLeaveRestore([{ x: 60, y: 0 }], () => {});
	// The reference is kept because the view is checked after `Destroy`.
	const view = hero.Behavior as Hero["Behavior"] & {};
	await runFor(FRAME);
	expect(view.Opacity).toBe(255);
	await runFor(5);
	// Walking ends less than 5 units from the gate, and fading starts at 30, so the opacity is
	// below 255 * 5 / 30 = 42.5.
	expect(view.Opacity).toBeLessThan(50);
	hero.Destroy();
	expect(view.Opacity).toBe(255);
});

describe("the arena", () => {
	// `isCycle` makes the index run 0, 1, 0, and so on, so this path never ends.
	const CIRCLE = [
		{ x: 50, y: 0 },
		{ x: 0, y: 50 },
	];

	// Runs after the outer `beforeEach`, so the hero already exists.
	beforeEach(() => {
		Object.assign(record, { curTargetBuildingTid: eDouShouChang });
		hero.RefreshData(record);
	});

	test("the hero walks about until the fight, attacks once a second, and recovers after a defeat", async () => {
		hero.DoEnterMonsterBuilding(CIRCLE, 5, () => {});
		await runFor(0.2);
		expect(look()).toMatchObject({ state: State.eWalk, bubble: "monster_group_icon_1", seconds: "5" });

		hero.DoGotoBattle(7, [{ x: 0, y: 0 }], () => {});
		await runFor(0.2);
		expect(look()).toMatchObject({ state: State.eReadyBattle, bubble: undefined, seconds: undefined });

		let attacks = 0;
		hero.DoBattle(() => attacks++);
		// Attacks are due after 1, 2 and 3 seconds. The check at 3.5 and the pause of 0.3 below
		// both end before the fourth.
		await runFor(3.5);
		expect(attacks).toBe(3);
		expect(hero.DoInjured(11)).toBe(false);
		await runFor(0.3);
		// 33 health minus 11 leaves 22.
		expect(look().health).toBeCloseTo(22 / 33);

		// 50 is more than the 22 that are left, so `DoInjured` reports the defeat. `DoDie` then
		// ends the fight and refills the health to 33.
		expect(hero.DoInjured(50)).toBe(true);
		hero.DoDie();
		await runFor(2);
		expect(look()).toMatchObject({ state: State.eStopBattle, health: undefined });
		expect([attacks, hero.Property.CurHp, hero.AttackTargetUid()]).toEqual([3, 33, 0]);
	});

	test("a hero without a monster leaves as soon as the waiting time is over", async () => {
		hero.DoEnterMonsterBuilding(CIRCLE, 1, () => hero.DoTravelToBuilding([{ x: 99, y: 0 }], eJiuGuan, () => {}));
		await runFor(1);
		expect(look()).toMatchObject({ state: State.eWalk, seconds: "0" });
		// In this single frame the time runs out, the callback gives the new command, and the hero
		// passes from `eWalk` through `eIdle` to `eTravelToBuilding`.
		await runFor(0.05);
		expect(look()).toMatchObject({ state: State.eTravelToBuilding, seconds: undefined });
	});
});

test("the view faces its direction, and its parts follow it and return when the view is recycled", async () => {
	const { Body, BubbleMove, node } = hero.Behavior as Hero["Behavior"] & {};
	// The four steps cancel each other out, so the hero is back at the start before the step to 30
	// and 7.5.
	const sides = [
		[10, 0],
		[0, 10],
		[0, -10],
		[-10, 0],
	].map(([x, y]) => {
		hero.SetBehaviorDetailPos({ x, y }, { x: Math.sign(x), y: Math.sign(y) });
		return Body.children[0].scaleX;
	});
	expect(sides).toEqual([-1, 1, -1, 1]);
	hero.SetBehaviorDetailPos({ x: 30, y: 7.5 }, { x: 1, y: 0 });
	hero.UpdateZIndex();
	// A function, because the same values are read again after `Destroy`. In the layer the bubble
	// is no child of the view and needs its own position, scale and order; once returned, it has
	// neutral values.
	const place = () => [BubbleMove.parent?.name, BubbleMove.x, BubbleMove.y, BubbleMove.scaleX];
	expect(place()).toEqual(["parts", node.x, node.y, 0.7]);
	expect([node.order, BubbleMove.order]).toEqual([-8, -8]);

	hero.Destroy();
	expect(place()).toEqual([node.name, 0, 0, 1]);
});
