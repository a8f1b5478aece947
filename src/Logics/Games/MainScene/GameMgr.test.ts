/*
 * Runs the town in simulated time and checks how heroes arrive, how the arena reacts to a tap, and
 * when the warnings are sent. Several tests call `SendAddHero` or `SendAddMonster` directly, which
 * changes the counts without going through the managers that create the figures.
 */
import { heroWith } from "@tests/heroWith";
import { TAVERN } from "@tests/ids";
import { newTown } from "@tests/newTown";
import { describe, expect, test } from "vitest";
import { EnumHttpUrl, EnumWindowType } from "@/Datas/TableConfig";
import type { Node } from "@/Engine/Scene/Node";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";

const WINE = 1;
const { eNotEnoughHeroCount, eNotEnoughMonsterCount } = EnumGlobalEvent;

async function openTown(playerLevel = 1) {
	const town = await newTown({ save: { global: { playerLevel } } });
	await town.buildings.UnlockBuild(TAVERN); // Otherwise the heroes would go home immediately.
	await town.startScene();
	const { GameMgr } = await import("./GameMgr");
	const scene = GameMgr.Instance;
	const figures = () => scene.HeroContainerNode.children.filter(({ name }) => name.startsWith("hero_")).length;
	return { town, scene, figures };
}

/**
 * The uids start at 100, so a test can remove the first guest by its uid.
 */
const guests = (count: number) => Array.from({ length: count }, (_, i) => heroWith([WINE], { uid: 100 + i }));

test("a hero comes every minute; the countdown stops while the town is full", async () => {
	const { town, scene } = await openTown();
	// Uses up 40 of the 60 seconds. The full town then keeps the remaining 20, so after a hero
	// leaves, 19.5 seconds are too few and one more second is enough.
	await town.run(40, 0.1);
	scene.SendAddHero(guests(scene.HeroLimitCount));
	await town.run(100, 0.1);
	expect(scene.HeroCount).toBe(8);
	scene.SendReduceHero(100);
	await town.run(19.5, 0.1);
	expect(scene.HeroCount).toBe(7);
	await town.run(1, 0.1);
	expect(scene.HeroCount).toBe(8);
});

test("called heroes count immediately and appear one after another", async () => {
	const { town, scene, figures } = await openTown();
	const { FindHeroList = [] } = await town.request(EnumHttpUrl.eFindHero);
	// `FindCreateHero` does not wait for the figures: it returns while `AddHero` still pauses
	// between the heroes.
	expect(await scene.FindCreateHero(FindHeroList.slice(0, 3).map(({ uid }) => uid))).toBe(3);
	expect(scene.HeroCount).toBe(3);
	await town.run(0.5, 0.1);
	expect(figures()).toBe(1);
	await town.run(1, 0.1);
	expect(figures()).toBe(2);
	await town.run(1, 0.1);
	expect(figures()).toBe(3);
});

test("a tap on the arena opens the list of its monsters", async () => {
	const { town, scene } = await openTown(3);
	const arena = scene.MonsterContainerNode.parent?.find("BuildingBottomEffectNode/arena") as Node;
	const { BFW } = await import("@/Core/BaseFrameWork/BFW");
	await town.tap(arena);
	await town.until(() => BFW.UIMgr.IsOpening(EnumWindowType.eEnemyList));
});

describe("a warning about too few heroes or monsters", () => {
	// The limit at level 1 is 8 heroes: 1 / 8 = 12.5% is too few, 2 / 8 = 25% is not. The rate
	// decides there, since even 4 heroes are below the fixed number at level 20.
	test.each([
		{ level: 1, heroes: 1, isShort: true },
		{ level: 1, heroes: 2, isShort: false },
		{ level: 20, heroes: 4, isShort: true },
		{ level: 20, heroes: 5, isShort: false },
	])(
		"player level $level, heroes in the town: $heroes; the warning is visible: $isShort",
		async ({ level, heroes, isShort }) => {
			const { town, scene } = await openTown(level);
			// Recording starts after the town has opened, because `InitHero` sends this warning
			// too and would add a second entry.
			const heard = town.recordEvents(eNotEnoughHeroCount);
			scene.SendAddHero(guests(heroes));
			scene.SendNotEnoughHero();
			expect(heard).toEqual([[eNotEnoughHeroCount, isShort]]);
		},
	);

	// A closed arena gives no warning even with 0 monsters. The comparison includes the limit
	// itself, so 2 monsters are still too few and 3 are enough.
	test.each([
		{ why: "closed", level: 2, monsters: 0, isShort: false },
		{ why: "open", level: 3, monsters: 2, isShort: true },
		{ why: "open", level: 3, monsters: 3, isShort: false },
	])(
		"the arena is $why, monsters in the arena: $monsters; the warning is visible: $isShort",
		async ({ level, monsters, isShort }) => {
			const { town, scene } = await openTown(level);
			const heard = town.recordEvents(eNotEnoughMonsterCount);
			scene.SendAddMonster(Array(monsters).fill(1), true);
			scene.SendNotEnoughMonster();
			expect(heard).toEqual([[eNotEnoughMonsterCount, isShort]]);
		},
	);
});
