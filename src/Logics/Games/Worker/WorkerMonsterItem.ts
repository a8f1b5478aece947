import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumConfig, EnumWorkerSkillType, type TMonsterRow } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { BaseWorkerItem } from "./BaseWorkerItem";

/** Monsters that the worker of a cave catches. */
export class WorkerMonsterItem extends BaseWorkerItem<TMonsterRow> {
	/** Gold for a defeated monster, without bonuses. Depends on the product's level. */
	private _price: number;

	constructor(config: TMonsterRow, buildId: EnumBuild) {
		super(config, buildId);
		this._price = goldOf(config);
	}

	/** Always 0, because monsters are not sold. */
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

	/** Time to catch a batch, in seconds, not rounded. The guide can shorten this time. */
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

/** Returns the gold for a defeated monster, which is the first entry of `reward`. */
function goldOf({ reward }: TMonsterRow): number {
	return reward[0][1];
}
