import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, EnumWorkerSkillType, TMonster, TWorker, TWorkerSkill } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { GetTableConfig } from "./settings";

/** The card behind a worker, or the plate behind the name. */
export function GetWorkerQualityImg(quality: number, isName = false): string {
	return `Images/WorkerQuality/${isName ? "qualityname" : "quality"}${quality + 1}`;
}

/** How many fragments of a worker of the quality there are for an ad. */
export function GetDebrisAdCount(quality: number): number {
	const amounts = GetTableConfig(EnumConfig.ad_reward_debirs_num);
	const [, count] = amounts[quality - 1] ?? amounts[0];
	return count;
}

/** The monster that a worker breeds; -1: none. */
export function GetWorkerTidProductionMonsterTid(workerId: number): number {
	const [production] = TWorker.getConfig(workerId)?.worker_skill_id ?? [];
	const skill = TWorkerSkill.getConfig(production);
	if (skill?.type === EnumWorkerSkillType.eMonster) return skill.args1;

	engine.platform.console.error(`职员<${workerId}>生产怪物失败`);
	return -1;
}

/** That of the first skill of the worker who breeds it; 1 as long as nobody does. */
export function GetMonsterLv(monsterId: number): number {
	const monster = TMonster.getConfig(monsterId);
	if (monster) return NetData.StorageData.workersInfo.workers[monster.worker_id]?.skillLvs[0]?.[0] ?? 1;

	engine.platform.console.error(`出现错误的怪物id<${monsterId}>找不到怪物信息`);
	return 1;
}

export function IsWorkerInMonsterCave(workerId: number): boolean {
	const { caves } = NetData.StorageData.buildCave;
	return Object.values(caves).some(({ staffs }) => staffs.includes(workerId));
}

/** What the first of these workers makes who is hired and has his place; its price and experience are the customers'. */
export function GetItemPricesByHerolists(workerIds: readonly number[]): BaseWorkerItem | null {
	return Get(M_Worker).GetBuildWorkerByIds(workerIds)?.Product ?? null;
}
