import { M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumConfig, EnumWorkerSkillType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { AchieveSkillInfo } from "@/Logics/Games/Skill/AchieveSkillInfo";
import { BuildSkillInfo } from "@/Logics/Games/Skill/BuildSkillInfo";
import { WorkerSkillInfo } from "@/Logics/Games/Skill/WorkerSkillInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

const { eItem, eItemCount, eItemPrice, eMonster, eHeroSpeed, eAutoOutput, ePostSpeed, eBusiness } = EnumWorkerSkillType;

/**
 * Combines the bonuses of workers, buildings and achievements. Do not change the order of the additions, because
 * rounding could change the prices.
 */
export class M_Skill extends M {
	workSkill!: WorkerSkillInfo;
	achieveSkill!: AchieveSkillInfo;
	/** Bonuses of the skills that the player has bought for stores. */
	buildSkills!: BuildSkillInfo;
	/** Bonuses of the skills that the player has bought for caves. */
	buildCanverSkills!: BuildSkillInfo;

	override OnInitData(): Promise<void> {
		this.workSkill = new WorkerSkillInfo();
		this.achieveSkill = new AchieveSkillInfo();
		this.buildSkills = new BuildSkillInfo();
		this.buildCanverSkills = new BuildSkillInfo();
		return Promise.resolve();
	}

	/** Returns how much the active month card and week card add to prices, as a fraction (0.1 for 10 %). */
	GetMonthPrice(): number {
		const { monthCardTime, weekCardTime } = NetData.StorageData.rechargCard;
		const month = monthCardTime ? CommonHelper.GetTableConfig(EnumConfig.item_sale_add_for_month_card) : 0;
		const week = weekCardTime ? CommonHelper.GetTableConfig(EnumConfig.item_sale_add_for_week_card) : 0;
		return (month + week) / 100;
	}

	/** Returns the multiplier for the price of an item that a building sells. */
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

	/**
	 * Returns the factor that the skills of workers and buildings give for this type, such as 1.25 for 25 %. For
	 * `eItemCount`, returns the number of extra units in a batch.
	 */
	GetWorkerSkillVal(type: EnumWorkerSkillType, buildingId: number): number {
		const sum =
			this.workSkill.GetVal(type, buildingId) +
			this.buildSkills.GetVal(type, buildingId) +
			this.buildCanverSkills.GetVal(type, buildingId);
		return type === eItemCount ? 100 * sum : 1 + sum;
	}

	/** Multiplier for the walking speed of heroes. */
	get HeroSpeed(): number {
		return 1 + (this.achieveSkill.global[eHeroSpeed] ?? 0);
	}

	/** Returns how many levels the bought skills add to the products of a building. */
	GetBuildSkillItemLv(buildingId: number): number {
		const sum = this.buildSkills.GetVal(eItem, buildingId) + this.buildCanverSkills.GetVal(eMonster, buildingId);
		return Math.trunc(100 * sum);
	}

	/** Returns how much shorter the trips of post carriages are, as a fraction (0.1 for 10 %). */
	GetPostSpeed(): number {
		return this.achieveSkill.global[ePostSpeed] ?? 0;
	}

	/** Returns the multiplier for the price that the travelling trader pays. */
	GetBusinessGold(): number {
		return 1 + (this.achieveSkill.global[eBusiness] ?? 0);
	}

	/** Returns how many cargo slots or cages of the building may order new batches automatically. */
	GetAutoCount(buildingId: number): number {
		const sum =
			this.buildSkills.GetVal(eAutoOutput, buildingId) + this.buildCanverSkills.GetVal(eAutoOutput, buildingId);
		return Math.trunc(100 * sum);
	}
}
