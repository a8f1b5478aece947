import {
	type Amount,
	type EnumBuild,
	type TBuildingRow,
	TBuildingSkill,
	type TBuildingSkillRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";

/** One skill that can be bought for a store or a cave. */
export class BuildStoreSkill {
	readonly buildId: EnumBuild;
	readonly buildName: string;
	readonly skillId: number;
	readonly config: TBuildingSkillRow;
	/** The building level from which it can be bought. */
	readonly needLv: number;
	readonly cost: Amount;
	/** The building's level of this moment. */
	buildLv = 0;
	/** Bought. */
	isActive = false;

	constructor(
		building: TBuildingRow,
		/** The skill's place in the building's row. */
		readonly index: number,
	) {
		this.buildId = building.id;
		this.buildName = building.name;
		this.skillId = building.building_skill[index];
		this.config = TBuildingSkill.row(this.skillId);
		this.needLv = building.building_skill_unlock_level[index];
		this.cost = building.building_skill_cost[index];
	}

	/** True: the building has reached the level. */
	GetIsLock(): boolean {
		return this.buildLv >= this.needLv;
	}

	SkillDes(): string {
		return this.config.desc.replace("%s", String(this.config.args1));
	}

	UnLockDes(): string {
		return `${this.buildName}达到Lv.${this.needLv}\n解锁`;
	}

	/** The player can pay; if asked, an ad is offered when gold is short. */
	CanActive(isShowAd = false): boolean {
		return CommonHelper.CheckIsEnoughItem(...this.cost, isShowAd);
	}
}
