import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, EnumWorkerSkillType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { AchieveSkillInfo } from "@/Logics/Games/Skill/AchieveSkillInfo";
import { BuildSkillInfo } from "@/Logics/Games/Skill/BuildSkillInfo";
import { WorkerSkillInfo } from "@/Logics/Games/Skill/WorkerSkillInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

const { eItem, eItemCount, eItemPrice, eMonster, eHeroSpeed, eAutoOutput, ePostSpeed, eBusiness } = EnumWorkerSkillType;

/**
 * Everything that makes the town earn more: the skills of workers, of buildings and of achievements. Their models keep
 * the sums, this one turns them into what the game multiplies with. The order in which fractions are added is part of the
 * rules: another order can lose a level or a place to rounding.
 */
export class M_Skill extends M {
	workSkill!: WorkerSkillInfo;
	achieveSkill!: AchieveSkillInfo;
	/** Of stores. */
	buildSkills!: BuildSkillInfo;
	/** Of caves. */
	buildCanverSkills!: BuildSkillInfo;

	override OnInitData(): Promise<void> {
		this.workSkill = new WorkerSkillInfo();
		this.achieveSkill = new AchieveSkillInfo();
		this.buildSkills = new BuildSkillInfo();
		this.buildCanverSkills = new BuildSkillInfo();
		return Promise.resolve();
	}

	/** What the month card and the week card add to prices, as a fraction. */
	GetMonthPrice(): number {
		const { monthCardTime, weekCardTime } = NetData.StorageData.rechargCard;
		const month = monthCardTime ? CommonHelper.GetTableConfig(EnumConfig.item_sale_add_for_month_card) : 0;
		const week = weekCardTime ? CommonHelper.GetTableConfig(EnumConfig.item_sale_add_for_week_card) : 0;
		return (month + week) / 100;
	}

	/** Multiplies the price of goods. */
	GetItemPrice(itemId: number, buildingId: number): number {
		const { global, builds, items } = this.achieveSkill;
		const skills =
			this.workSkill.GetVal(eItemPrice, buildingId) +
			(global[eItemPrice] ?? 0) +
			(builds[buildingId] ?? 0) +
			(items[itemId] ?? 0) +
			this.buildSkills.GetVal(eItemPrice, buildingId);
		return 1 + (skills + this.GetMonthPrice());
	}

	/** A multiplier; for `eItemCount` the units that a batch has more. */
	GetWorkerSkillVal(type: EnumWorkerSkillType, buildingId: number): number {
		const sum =
			this.workSkill.GetVal(type, buildingId) +
			this.buildSkills.GetVal(type, buildingId) +
			this.buildCanverSkills.GetVal(type, buildingId);
		return type === eItemCount ? 100 * sum : 1 + sum;
	}

	/** Multiplies the speed of walking heroes. */
	get HeroSpeed(): number {
		return 1 + (this.achieveSkill.global[eHeroSpeed] ?? 0);
	}

	/** How many levels better the building's products are than their worker. */
	GetBuildSkillItemLv(buildingId: number): number {
		const sum = this.buildSkills.GetVal(eItem, buildingId) + this.buildCanverSkills.GetVal(eMonster, buildingId);
		return Math.trunc(100 * sum);
	}

	/** By how much the trips of post carriages are shorter, from 0 to 1. */
	GetPostSpeed(): number {
		return this.achieveSkill.global[ePostSpeed] ?? 0;
	}

	/** Multiplies what the travelling trader pays. */
	GetBusinessGold(): number {
		return 1 + (this.achieveSkill.global[eBusiness] ?? 0);
	}

	/** How many places of the building may produce by themselves. */
	GetAutoCount(buildingId: number): number {
		const sum =
			this.buildSkills.GetVal(eAutoOutput, buildingId) + this.buildCanverSkills.GetVal(eAutoOutput, buildingId);
		return Math.trunc(100 * sum);
	}
}
