import { heroWith } from "@tests/heroWith";
import { newTown } from "@tests/newTown";
import type { Town } from "@tests/Town";
import { afterEach, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { EnumBuild } from "@/Datas/Enums/EnumBuild";
import type { Node } from "@/Engine/Scene/Node";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/Storage/StorageData_Hero";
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
	town = await newTown();
	const { engine } = await import("@/Engine/Running");
	const { Node } = await import("@/Engine/Scene/Node");
	const { Hero } = await import("./Hero");
	layers = ["roles", "parts"].map((name) => new Node(name));
	for (const layer of layers) layer.setParent(engine.scene.canvas);
	makeHero = (tid) => new Hero(1, tid, 1);
});

beforeEach(async () => {
	record = heroWith([WINE, MONSTER], { curTargetBuildingTid: eJiuGuan });
	hero = makeHero(1);
	hero.RefreshData(record);
	const creating = hero.Create();
	await town.run(0.1);
	await creating;
	hero.SetBehaviorParent(layers[0]);
	hero.SetBehaviorPos({ x: 0, y: 0 }, { x: 0, y: 0 });
	hero.SetPartNodeRunParentNode(layers[1]);
});

afterEach(() => hero.Destroy());

/** Updates the hero and the town frame by frame. */
async function live(seconds: number): Promise<void> {
	for (let time = 0; time < seconds - 1e-9; time += FRAME) {
		hero.Update(FRAME);
		await town.step(FRAME);
	}
}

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
	test("he walks there, queues in the same frame, goes in unseen, and tells on his way out what he missed", async () => {
		hero.DoTravelToBuilding([{ x: 40, y: 0 }], eJiuGuan, () => hero.DoLineUp(5, () => {}));
		await live(0.2);
		expect(look()).toMatchObject({ state: State.eTravelToBuilding, bubble: "item_icon_101" });
		await live(0.4);
		expect(look()).toMatchObject({ state: State.eLineUp, bubble: "hero_emoji_icon_2", seconds: "5" });

		hero.DoEnterNormalBuilding(eJiuGuan);
		expect(look()).toMatchObject({ state: State.eEnterBuilding, isSeen: false, bubble: undefined, seconds: undefined });

		Object.assign(record.needTargetList[0], { needCount: 3, hasCount: 1, finishOrder: 1 });
		Object.assign(record, { curTargetBuildingTid: eDouShouChang, lastTargetBuildingTid: eJiuGuan });
		hero.RefreshData(record);
		hero.DoTravelToBuilding([{ x: 999, y: 0 }], eDouShouChang, () => {});
		expect(look()).toMatchObject({ state: State.eIdle, isSeen: true });
		await live(0.1);
		expect(look()).toMatchObject({ state: State.eTravelToMonsterArena, bubble: "item_icon_101", isMissed: true });
		await live(5.7);
		expect(look()).toMatchObject({ bubble: "monster_group_icon_1", isMissed: false });
	});

	test("one who waits in vain goes on in the step in which his time is over", async () => {
		hero.DoTravelToBuilding([{ x: 0, y: 0 }], eJiuGuan, () => {
			hero.DoLineUp(1, () => hero.DoLeaveRestore([{ x: 99, y: 0 }], () => {}));
		});
		await live(1);
		expect(look()).toMatchObject({ state: State.eLineUp });
		await live(0.2);
		expect(look()).toMatchObject({ state: State.eLeaveResort, seconds: undefined });
	});
});

test("who leaves fades into the gate, and whoever gets his view next is seen", async () => {
	hero.DoLeaveRestore([{ x: 60, y: 0 }], () => {});
	const view = hero.Behavior as Hero["Behavior"] & {};
	await live(FRAME);
	expect(view.Presence).toBe(255);
	await live(5);
	expect(view.Presence).toBeLessThan(50);
	hero.Destroy();
	expect(view.Presence).toBe(255);
});

describe("the arena", () => {
	const CIRCLE = [
		{ x: 50, y: 0 },
		{ x: 0, y: 50 },
	];

	beforeEach(() => {
		Object.assign(record, { curTargetBuildingTid: eDouShouChang });
		hero.RefreshData(record);
	});

	test("he strolls until there is a monster, strikes once a second, and a beaten hero recovers and waits", async () => {
		hero.DoEnterMonsterBuilding(CIRCLE, 5, () => {});
		await live(0.2);
		expect(look()).toMatchObject({ state: State.eWalk, bubble: "monster_group_icon_1", seconds: "5" });

		hero.DoGotoBattle(7, [{ x: 0, y: 0 }], () => {});
		await live(0.2);
		expect(look()).toMatchObject({ state: State.eReadyBattle, bubble: undefined, seconds: undefined });

		let strikes = 0;
		hero.DoBattle(() => strikes++);
		await live(3.5);
		expect(strikes).toBe(3);
		expect(hero.DoInjured(11)).toBe(false);
		await live(0.3);
		expect(look().health).toBeCloseTo(22 / 33);

		expect(hero.DoInjured(50)).toBe(true);
		hero.DoDie();
		await live(2);
		expect(look()).toMatchObject({ state: State.eStopBattle, health: undefined });
		expect([strikes, hero.Property.CurHp, hero.AttackTargetUid()]).toEqual([3, 33, 0]);
	});

	test("who finds none walks on in the step in which his time is over", async () => {
		hero.DoEnterMonsterBuilding(CIRCLE, 1, () => hero.DoTravelToBuilding([{ x: 99, y: 0 }], eJiuGuan, () => {}));
		await live(1);
		expect(look()).toMatchObject({ state: State.eWalk, seconds: "0" });
		await live(0.05);
		expect(look()).toMatchObject({ state: State.eTravelToBuilding, seconds: undefined });
	});
});

test("his view faces the way he goes, and takes its parts along, also into a window", async () => {
	const { Body, BubbleMove, node } = hero.Behavior as Hero["Behavior"] & {};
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
	const place = () => [BubbleMove.parent?.name, BubbleMove.x, BubbleMove.y, BubbleMove.scaleX];
	expect(place()).toEqual(["parts", node.x, node.y, 0.7]);
	expect([node.order, BubbleMove.order]).toEqual([-8, -8]);

	hero.Destroy();
	expect(place()).toEqual([node.name, 0, 0, 1]);
});
