/*
 * Runs the developer commands in a full town and checks the save data, the command log and the
 * number of restarts. `openTown` replaces the platform's restart with a counter, so the old town
 * keeps running after a command. `restartGame` then opens a second town on the same storage, which
 * shows that the game can load what the commands left behind.
 */
import { busySave } from "@tests/busySave";
import { FAME, GOLD, POWER } from "@tests/ids";
import { newTown } from "@tests/newTown";
import type { Town, TownOptions } from "@tests/Town";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import type { GM } from "./GM";

const [BOAR, HERO, SPOILS, FIRST_GUIDE] = [2, 3, 1001, 501000];
/**
 * The key starts with the same prefix as the save data, so `清空数据` deletes the log too.
 */
const RECORD = "qzGM_RECORD";

let restarts: number;

beforeEach(() => {
	restarts = 0;
	// This must be set before a town opens, because `gm` is false without it. The returned
	// function runs after each test.
	vi.stubEnv("VITE_DEV_TOOLS", "true");
	return () => vi.unstubAllEnvs();
});

/** Opens a town with the developer tools. */
async function openTown(options: TownOptions): Promise<Town> {
	const town = await newTown(options);
	const { engine } = await import("@/Engine/Running");
	engine.platform.restart = () => restarts++;
	await town.enter();
	await town.until(() => engine.scene.find("Canvas/GMPanel") !== null && engine.scene.find("Canvas/WinGM") !== null);
	return town;
}

/** Starts the game again with the stored data, and checks that no errors are logged. */
async function restartGame({ storage }: Town): Promise<Town> {
	const town = await openTown({ storage });
	await town.run(20, 0.1);
	expect(town.console.texts("error")).toEqual([]);
	return town;
}

/**
 * Looks up `gm` at each call, so it uses the console of the newest town. The cast has no effect at
 * run time, so the command still gets the console as `this`.
 */
const run = (command: keyof GM, ...values: number[]) =>
	((gm as GM)[command] as (...values: number[]) => void)(...values);

/**
 * Integer keys are listed in ascending order, so the oldest line comes first. The pattern cuts off
 * the time stamp, which differs from run to run.
 */
const loggedCommands = ({ storage }: Town): string[] =>
	Object.values(JSON.parse(storage.get(RECORD) ?? '{"data":{}}').data as Record<string, string>).map((line) =>
		line.replace(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4} \(.+\) 执行:/, ""),
	);

describe("the console", () => {
	test("saves the changes, logs the commands and restarts the game", async () => {
		const town = await openTown({ save: busySave(3) });
		// A copy is needed because the commands change this same dictionary.
		const before = { ...town.save.global.itemDict };
		run("修改道具数量", GOLD, 500);
		run("增加体力", 5);
		expect(loggedCommands(town)).toEqual(["修改道具数量, 参数:2,500, 结果:成功", "增加体力, 参数:5, 结果:成功"]);
		// The data is already saved, but the restart waits in a timer until the town runs its next
		// step.
		expect(restarts).toBe(0);
		run("修改怪物在斗兽场数量", BOAR, 4);
		run("添加市场战利品", SPOILS, 2);
		town.save.guide.curMainGuideId = FIRST_GUIDE;
		run("关闭新手引导");
		run("设置玩家等级及经验", 7, 3);
		expect(JSON.parse(town.storage.get("qz__global") as string)).toMatchObject({
			playerLevel: 7,
			itemDict: { [POWER]: before[POWER] + 5, [FAME]: 3 },
		});
		expect(JSON.parse(town.storage.get("qz__monster") as string).monsterDic[BOAR].fieldCount).toBe(4);
		await town.step();
		// Each of the six commands has set its own timer, and none replaces an earlier one.
		expect(restarts).toBe(6);

		const next = await restartGame(town);
		expect(next.player.Lv.lv).toBe(7);
		expect(next.save.guide).toMatchObject({
			curMainGuideId: 0,
			curRecordMainGuideIdList: expect.arrayContaining([FIRST_GUIDE]),
		});
		expect(next.save.global.itemDict[GOLD]).toBeGreaterThanOrEqual(before[GOLD] + 500);
	});

	test("adds heroes and monsters to the running town", async () => {
		const town = await openTown({ save: { global: { playerLevel: 12 }, monster: { monsterLimitCount: 9 } } });
		const { HeroCount, MonsterCount } = town.scene;
		run("直接添加英雄", HERO);
		run("直接投放斗兽场怪物", BOAR);
		await town.run(1, 0.1);
		expect([town.scene.HeroCount, town.scene.MonsterCount]).toEqual([HeroCount + 1, MonsterCount + 1]);
		// The command creates the missing record and then raises its count from 0 to 1.
		expect(town.save.monster.monsterDic[BOAR]).toEqual({ tid: BOAR, fieldCount: 1, freeCount: 0 });
		expect(restarts).toBe(0);
		await restartGame(town);
	});

	test("finishes tasks, fills the market for trader and carriages, and ends the week card and the month card", async () => {
		const town = await openTown({ save: busySave() });
		const { rechargCard, task, market, business, postInfo } = town.save;
		run("完成所有每日任务");
		run("完成所有成就任务");
		run("完成所有七日任务");
		await town.run(1, 0.1);
		const { eDaily, eAchievement, eSevenDay } = EnumTaskSystemType;
		const isDone = (system: EnumTaskSystemType) => task.taskInfo[system]?.isCompletes.every(Boolean);
		expect([eDaily, eAchievement, eSevenDay].map(isDone)).toEqual([true, true, true]);

		const countOf = (spoils: number) =>
			market.gridList.reduce((sum, grid) => sum + (grid.spoilsTid === spoils ? grid.spoilsCount : 0), 0);
		const load = (itemId: number) => [{ itemId, needCount: 2, hasCount: 0 }];
		const [atHome, away, notOurs] = Object.values(postInfo.postCarriageList);
		business.needSpoils = [{ itemId: SPOILS, needCount: 1, rate: 1 }];
		// Only this carriage passes the check for being at home. The next one is in city 1, and
		// the last one has `isLock` off.
		Object.assign(atHome, { isLock: true, cityId: 0, finishTime: 0, needSpoils: load(SPOILS) });
		Object.assign(away, { isLock: true, cityId: 1, needSpoils: load(SPOILS) });
		Object.assign(notOurs, { isLock: false, needSpoils: load(SPOILS) });
		const before = countOf(SPOILS);
		run("神秘商人道具满");
		run("驿站马车满");
		// The trader needs 1 and the carriage at home needs 2. The other two carriages add
		// nothing.
		expect(countOf(SPOILS) - before).toBe(3);

		run("周月卡广告次数");
		expect(rechargCard).toMatchObject({ month_ad_count: 100, week_ad_count: 100 });
		run("周月卡结束");
		// The command itself sets the end times to 100, a moment long past. The zeros appear
		// because it also sends the midnight messages, which remove ended cards.
		expect(rechargCard).toMatchObject({ month_ad_count: 0, monthCardTime: 0, week_ad_count: 0, weekCardTime: 0 });
		// The command does not call `SaveAndRestart`, so it is logged as failed although it
		// worked. The default of 100 is not among the logged arguments.
		expect(loggedCommands(town).at(-2)).toBe("周月卡广告次数, 参数:, 结果:失败");
		await restartGame(town);
	});

	test("deletes the save data and keeps all other stored data", async () => {
		const town = await openTown({ save: busySave() });
		// This key lacks the game's prefix, so it must survive.
		town.storage.set("Report_Info", '"account"');
		run("完成当前新手任务");
		run("清空数据");
		// This command restarts directly, without a timer, so the counter rises before the next
		// step.
		expect(restarts).toBe(1);
		await town.run(10, 0.1); // the old page still runs for a moment
		await town.sendToBackground(1000);
		// The old town now writes to a `MemoryStorage` of its own, so nothing it saves can return
		// to this storage.
		expect(town.storage.keys()).toEqual(["Report_Info"]);
		const next = await restartGame(town);
		expect(next.player.Lv.lv).toBe(1);
	});
});
