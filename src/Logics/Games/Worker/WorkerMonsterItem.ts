import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumConfig, EnumWorkerSkillType, type TMonsterRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { BaseWorkerItem } from "./BaseWorkerItem";

/** The monsters of a cave's worker. */
export class WorkerMonsterItem extends BaseWorkerItem<TMonsterRow> {
	/** The gold of a kill at the worker's level, before bonuses. */
	private _price: number;

	constructor(config: TMonsterRow, buildId: EnumBuild) {
		super(config, buildId);
		this._price = goldOf(config);
	}

	/** Monsters aren't sold. */
	override get Price(): number {
		return 0;
	}

	override set Price(coefficient: number) {
		this._price = Math.trunc(goldOf(this.config) * coefficient);
	}

	override get Gold(): number {
		return Math.trunc(this._price * this.bonus(EnumWorkerSkillType.eGoldUp));
	}

	override get Exp(): number {
		return Math.trunc(this._price * this.bonus(EnumWorkerSkillType.eExpUp));
	}

	override get defualtCount(): number {
		return CommonHelper.GetTableConfig(EnumConfig.init_output_monster_num) || 1;
	}

	override get Count(): number {
		return Math.trunc(this.defualtCount + this.bonus(EnumWorkerSkillType.eItemCount));
	}

	/** Not rounded. A guide may ask for a quick catch, so that the player needn't wait. */
	override get Cd(): number {
		const { IsFastProduceMonster, FastProduceMonsterTime_s } = Managers.GuideMgr.GuideSwitch;
		if (!IsFastProduceMonster) return this.config.catch_time / this.bonus(EnumWorkerSkillType.eCreateSpeed);

		engine.platform.console.log(this.id, "******引导生成怪物时间变更:", FastProduceMonsterTime_s);
		return FastProduceMonsterTime_s;
	}

	private bonus(type: EnumWorkerSkillType): number {
		return Get(M_Skill).GetWorkerSkillVal(type, this.buildId);
	}
}

/** What the table gives for a kill: gold comes first. */
function goldOf({ reward }: TMonsterRow): number {
	return reward[0][1];
}
