import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { SDK } from "@/Core/SDK/SDK";
import { EnumBroadcastUrl, TMainGuide } from "@/Datas/TableConfig";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { engine } from "@/Engine/Running";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { GameMgr } from "@/Logics/Games/MainScene/GameMgr";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { type ServerStorageData, StorageData_Monster_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import { NetManager } from "@/Logics/Managers/NetManager/NetManager";
import { EnumServerMsg } from "@/Logics/Managers/NetManager/ServerLogic/EnumServerMsg";
import { Server_Global } from "@/Logics/Managers/NetManager/ServerLogic/Server_Global";
import { Server_Hero } from "@/Logics/Managers/NetManager/ServerLogic/Server_Hero";
import { Server_Market } from "@/Logics/Managers/NetManager/ServerLogic/Server_Market";
import { SimulationServerCore } from "@/Logics/Managers/NetManager/SimulationServerCore";
import { M_Achievement } from "@/Logics/MVCS/Model/M_Achievement";
import { M_DailyTask } from "@/Logics/MVCS/Model/M_DailyTask";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { M_SevenDayGoal } from "@/Logics/MVCS/Model/M_SevenDayGoal";
import { M_TaskBox } from "@/Logics/MVCS/Model/M_TaskBox";

/** Stored log of the used console commands. `data` contains the lines by their numbers. */
interface GMRecord {
	/** Number of the newest line. */
	id: number;
	data: Record<number, string>;
}

/** True if the running command has saved a section of the save data. */
let isSaved = false;

/** Time stamp in the distant past, used as the end of the week card and the month card. */
const CARD_END = 100;

/** Console for developers. Many commands change the save data directly and then restart the game. */
export class GM {
	// ---- items, heroes and monsters

	@RecordGMCommand()
	增加体力(count: number): void {
		Server_Global.AddItem(EnumItemType.ePower, count);
		SaveAndRestart(this.save.global);
	}

	@RecordGMCommand()
	修改怪物在斗兽场数量(monsterTid: number, count: number): void {
		this.monsterRecord(monsterTid).fieldCount = count;
		SaveAndRestart(this.save.monster);
	}

	@RecordGMCommand()
	直接投放斗兽场怪物(monsterTid: number): void {
		this.monsterRecord(monsterTid).fieldCount++;
		Get(M_Game).RefreshFieldMonster(monsterTid);
		GameMgr.Instance.AddMonster(monsterTid);
		BFW.EventMgr.Emit(EnumGlobalEvent.eRefreshWinMonsterList);
		SaveAndRestart(this.save.monster, false);
	}

	@RecordGMCommand()
	直接添加英雄(heroTid: number): void {
		const hero = Server_Hero.GM_CreateHero(heroTid);
		GameMgr.Instance.AddHero([hero], false);
		SaveAndRestart(this.save.hero, false);
	}

	@RecordGMCommand()
	修改道具数量(itemId: number, count: number): void {
		Server_Global.AddItem(itemId, count);
		SaveAndRestart(this.save.global);
	}

	@RecordGMCommand()
	设置玩家等级(level: number): void {
		this.save.global.playerLevel = level;
		SaveAndRestart(this.save.global);
	}

	@RecordGMCommand()
	设置玩家等级及经验(level: number, exp: number): void {
		this.save.global.playerLevel = level;
		this.save.global.itemDict[EnumItemType.eExp] = exp;
		SaveAndRestart(this.save.global);
	}

	@RecordGMCommand()
	添加市场战利品(spoilsTid: number, count: number): void {
		Server_Market.AddSpoils(spoilsTid, count);
		SaveAndRestart(this.save.market);
	}

	/** Deletes the player's stored data and restarts the game. Keeps the stored account for the report server. */
	清空数据(): void {
		try {
			const { LocalStorageMgr } = BFW;
			const isOurs = (key: string) => key.startsWith(NetManager.GAME_KEY);
			LocalStorageMgr.Delete(LocalStorageMgr.GetAllStorageKey().filter(isOurs));
			// The game still runs for a moment and must not store its old data again.
			engine.platform.storage = new MemoryStorage();
			SDK.UnRegisterHideEvent();
			SDK.UnRegisterShowEvent();
			SDK.Restart();
		} catch (error) {
			engine.platform.console.warn("子模块未更新", error);
		}
	}

	// ---- tasks and guide

	@RecordGMCommand()
	完成当前新手任务(): void {
		Get(M_NoviceTask).DoneCurTask();
	}

	@RecordGMCommand()
	完成到指定id的新手任务_从零开始(index: number): void {
		Get(M_NoviceTask).DoneToAppointTask(index);
	}

	@RecordGMCommand()
	完成当前宝箱任务(): void {
		Get(M_TaskBox).AccomplishTask();
	}

	@RecordGMCommand()
	完成所有每日任务(): void {
		Get(M_DailyTask).DoneAllTask();
	}

	@RecordGMCommand()
	完成所有七日任务(): void {
		Get(M_SevenDayGoal).DoneAllTask();
	}

	@RecordGMCommand()
	完成所有成就任务(): void {
		Get(M_Achievement).DoneAllTask();
	}

	@RecordGMCommand()
	完成当前升级任务(): void {
		Get(M_LevelTask).DoneCurTask();
	}

	/** Marks all guides as started, so that no guide begins any more. */
	@RecordGMCommand()
	关闭新手引导(): void {
		const { guide } = this.save;
		for (const { main_id } of TMainGuide.rows()) guide.curRecordMainGuideIdList.push(main_id);
		guide.curRecordSubGuideIdList = [];
		guide.curMainGuideId = 0; // otherwise the last guide would begin again
		SaveAndRestart(guide);
	}

	// ---- changes that the next request saves

	/** Puts the spoils that the trader asks for into the market, as far as there is room. */
	@RecordGMCommand()
	神秘商人道具满(): void {
		for (const { itemId, needCount } of this.save.business.needSpoils) Server_Market.AddSpoils(itemId, needCount);
	}

	/** Fills the market with the spoils that the carriages in the post station need. */
	@RecordGMCommand()
	驿站马车满(): void {
		for (const { isLock, cityId, finishTime, needSpoils } of Object.values(this.save.postInfo.postCarriageList)) {
			const isAtHome = isLock && cityId === 0 && finishTime === 0;
			if (isAtHome) for (const { itemId, needCount } of needSpoils) Server_Market.AddSpoils(itemId, needCount);
		}
	}

	@RecordGMCommand()
	周月卡广告次数(count = 100): void {
		Object.assign(this.save.rechargCard, { month_ad_count: count, week_ad_count: count });
	}

	/**
	 * Ends the week card and the month card. Also sends the midnight messages, because the game removes ended cards at
	 * midnight.
	 */
	@RecordGMCommand()
	周月卡结束(): void {
		const ended = { monthCardDay: 0, monthCardTime: CARD_END, weekCardDay: 0, weekCardTime: CARD_END };
		Object.assign(this.save.rechargCard, ended);
		SimulationServerCore.BroadcastToServer(EnumServerMsg.eClockZero);
		SimulationServerCore.BroadcastToClient(EnumBroadcastUrl.eClockZero);
	}

	private get save(): ServerStorageData {
		return NetData.StorageData;
	}

	private monsterRecord(monsterTid: number): StorageData_Monster_Info {
		const { monsterDic } = this.save.monster;
		monsterDic[monsterTid] ??= new StorageData_Monster_Info();
		monsterDic[monsterTid].tid = monsterTid;
		return monsterDic[monsterTid];
	}
}

/**
 * Decorator that logs each call of a console command. If `isCheckSave` is true, a call that does not use
 * `SaveAndRestart` is logged as failed.
 */
export function RecordGMCommand(isCheckSave = true) {
	return <Console, Args extends unknown[]>(
		command: (this: Console, ...args: Args) => void,
		{ name }: ClassMethodDecoratorContext,
	) =>
		function (this: Console, ...args: Args): void {
			isSaved = false;
			command.apply(this, args);
			logCommand(`${String(name)}, 参数:${args.join(",")}`, !isCheckSave || isSaved);
		};
}

/** Saves a section of the save data immediately. If `isRestart` is true, restarts the game after the command. */
export function SaveAndRestart(section: object, isRestart = true): void {
	isSaved = true;
	Managers.NetMgr.Save(section);
	if (isRestart) engine.timers.setTimeout(() => SDK.Restart());
}

function logCommand(call: string, isSuccess: boolean): void {
	const { LocalStorageMgr } = BFW;
	const key = `${NetManager.GAME_KEY}GM_RECORD`;
	const { id, data } = LocalStorageMgr.SyncLoad<GMRecord>(key) ?? { id: 0, data: {} };
	const line = `${new Date(engine.platform.clock.now())} 执行:${call}, 结果:${isSuccess ? "成功" : "失败"}`;
	LocalStorageMgr.SyncSave(key, { id: id + 1, data: { ...data, [id + 1]: line } });
}

declare global {
	/**
	 * Commands for developers. They also work in the browser's console, for example `gm.增加体力(20)`. False unless
	 * `VITE_DEV_TOOLS` is true.
	 */
	var gm: GM | false;
}

globalThis.gm = false;
