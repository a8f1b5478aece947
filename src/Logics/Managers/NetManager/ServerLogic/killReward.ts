import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWorkerSkillType, TMonster, type TMonsterRow, TPlayerLevelConfig, TWorker } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { NetData } from "../NetData";

/** Returns the reward for killing a monster. */
export function killReward(monsterId: number): Item[] {
	const row = TMonster.row(monsterId);
	const cave = caveOf(row);
	const skills = Get(M_Skill);
	const level = monsterLevel(row);
	const factor = qualityFactorOf(row);
	const rewards = CommonHelper.ChangeToItemList(row.reward);
	for (const reward of rewards) {
		const type = BONUSES[reward.id];
		const bonus = type ? skills.GetWorkerSkillVal(type, cave) : 1;
		// The order of the factors matters: another order can change the rounded result.
		reward.count = Math.floor(reward.count * level * factor * bonus);
	}
	return rewards;
}

/** Returns the level of a monster, with the additional levels that the skills of its cave give. */
export function monsterLevel(row: TMonsterRow): number {
	return CommonHelper.GetMonsterLv(row.id) + Get(M_Skill).GetBuildSkillItemLv(caveOf(row));
}

const BONUSES: Record<number, EnumWorkerSkillType | undefined> = {
	[EnumItemType.eGold]: EnumWorkerSkillType.eGoldUp,
	[EnumItemType.eExp]: EnumWorkerSkillType.eExpUp,
};

function caveOf({ worker_id }: TMonsterRow): number {
	return TWorker.row(worker_id).building_id;
}

function qualityFactorOf({ id, quality }: TMonsterRow): number {
	const level = TPlayerLevelConfig.row(NetData.StorageData.global.playerLevel);
	const factors = [level.quality_coe_1, level.quality_coe_2, level.quality_coe_3, level.quality_coe_4];
	const factor = factors[quality - 1];
	if (factor === undefined) engine.platform.console.log(`错误的怪物<${id}>品质<${quality}>`);
	return factor ?? 1;
}
