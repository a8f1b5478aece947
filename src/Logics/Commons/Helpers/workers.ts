import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, EnumWorkerSkillType, TMonster, TWorker, TWorkerSkill } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import type { BaseWorkerItem } from "@/Logics/Games/Worker/BaseWorkerItem";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";
import { GetTableConfig } from "./settings";

/** Returns the path of the background picture for a worker, or for the worker's name. */
export function GetWorkerQualityImg(quality: number, isName = false): string {
	return `Images/WorkerQuality/${isName ? "qualityname" : "quality"}${quality + 1}`;
}

/** Returns how many fragments of a worker the player gets for watching an ad. */
export function GetDebrisAdCount(quality: number): number {
	const amounts = GetTableConfig(EnumConfig.ad_reward_debirs_num);
	const [, count] = amounts[quality - 1] ?? amounts[0];
	return count;
}

/** Returns the id of the monster that the worker catches. Returns -1 if the worker catches no monsters. */
export function GetWorkerTidProductionMonsterTid(workerId: number): number {
	const [production] = TWorker.getConfig(workerId)?.worker_skill_id ?? [];
	const skill = TWorkerSkill.getConfig(production);
	if (skill?.type === EnumWorkerSkillType.eMonster) return skill.args1;

	engine.platform.console.error(`职员<${workerId}>生产怪物失败`);
	return -1;
}

/**
 * Returns the level of a monster: the level of the first skill of the worker who catches it. Returns 1 if this worker
 * is not hired.
 */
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

/** Returns the product of an employed worker whose id is in the list. Returns null if there is no such worker. */
export function GetItemPricesByHerolists(workerIds: readonly number[]): BaseWorkerItem | null {
	return Get(M_Worker).GetBuildWorkerByIds(workerIds)?.Product ?? null;
}
