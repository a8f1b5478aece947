import {
	type Amount,
	type EnumBuild,
	type TBuildingRow,
	TBuildingSkill,
	type TBuildingSkillRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/** Skill that the player can buy for a store or a cave. */
export class BuildStoreSkill {
	readonly buildId: EnumBuild;
	readonly buildName: string;
	readonly skillId: number;
	readonly config: TBuildingSkillRow;
	/** Building level from which the skill can be bought. */
	readonly needLv: number;
	readonly cost: Amount;
	/** Current level of the building. */
	buildLv = 0;
	/** True if the player has bought the skill. */
	isActive = false;

	constructor(
		building: TBuildingRow,
		/** Index of the skill in the building's list of skills. */
		readonly index: number,
	) {
		this.buildId = building.id;
		this.buildName = building.name;
		this.skillId = building.building_skill[index];
		this.config = TBuildingSkill.row(this.skillId);
		this.needLv = building.building_skill_unlock_level[index];
		this.cost = building.building_skill_cost[index];
	}

	/** Returns true if the building's level is high enough for the skill, despite the name. */
	GetIsLock(): boolean {
		return this.buildLv >= this.needLv;
	}

	SkillDes(): string {
		return this.config.desc.replace("%s", String(this.config.args1));
	}

	UnLockDes(): string {
		return `${this.buildName}达到Lv.${this.needLv}\n解锁`;
	}

	/** Returns whether the player can pay for the skill. With `isShowAd`, can also offer an ad for missing gold. */
	CanActive(isShowAd = false): boolean {
		return CommonHelper.CheckIsEnoughItem(...this.cost, isShowAd);
	}
}
