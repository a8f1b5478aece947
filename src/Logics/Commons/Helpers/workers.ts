import { EnumWorkerSkillType, TWorker, TWorkerSkill } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";

/** The card behind a worker, or the plate behind the name. */
export function GetWorkerQualityImg(quality: number, isName = false): string {
	return `Images/WorkerQuality/${isName ? "qualityname" : "quality"}${quality + 1}`;
}

/** The monster that a worker breeds; -1: none. */
export function GetWorkerTidProductionMonsterTid(workerId: number): number {
	const [production] = TWorker.getConfig(workerId)?.worker_skill_id ?? [];
	const skill = TWorkerSkill.getConfig(production);
	if (skill?.type === EnumWorkerSkillType.eMonster) return skill.args1;

	engine.platform.console.error(`职员<${workerId}>生产怪物失败`);
	return -1;
}
